/*
 * Runs each maker of one table through fitSpark in every supported language and checks that ids
 * stay distinct, titles stay whole and no placeholder is left unfilled. The other tests hold
 * narrower promises: length limits for text made from a comment, a clash prompt that quotes its
 * side, and the wording of composed capsule plans. MAKERS is shared, since the table test walks
 * its entries and the clash test calls one of them by key.
 */
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { type LocaleCode, SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { capsuleMoods, capsuleShapes, wonderCapsules } from './capsules/capsules';
import { composeCapsuleSpark } from './capsules/compose-capsule';
import { getQuestItems, questSpark } from './featured/quests';
import { wonderLabItems } from './lab/lab-items';
import { labSlices, labSpark } from './lab/lab-spark';
import { getWonderModuleCopy } from './module-copy';
import { alchemyFormulas, alchemySpark } from './play/alchemy/formulas';
import { CLASH_IDS, clashSpark } from './play/clashes';
import { colliderSpark } from './play/collider/collide';
import { colliderWheels } from './play/collider/elements';
import { COLLIDER_MODES } from './play/collider/modes';
import { gachaItems } from './play/gacha-items';
import { gachaSpark } from './play/game-sparks';
import { formatCommentInsightPrompt, formatCommentInsightTitle } from './play/templates';
import { getColliderFallbackItems } from './satchel-picks';
import { cardSpark } from './sparks/almanac/card-spark';
import { fitSpark } from './sparks/keep-and-tell';
import type { WonderSpark } from './sparks/wonder-spark';

/**
 * The key fills %s in the test's name. It also decides whether bodies are compared, because a name
 * that contains "collider" is let off, so renaming a key can change what is checked.
 */
type Makers = Record<string, (locale: LocaleCode) => WonderSpark[]>;

/**
 * Takes the locale alone, so it can be handed straight to SUPPORTED_LOCALES.map below; the index
 * that map adds is ignored.
 */
const play = (locale: LocaleCode) => textsIn(locale, WONDER_PLAY_TEXTS);

const MAKERS: Makers = {
  quests: (locale) =>
    getQuestItems(textsIn(locale, WONDER_TEXTS).quests).map((quest) =>
      cardSpark(questSpark(quest, play(locale)), quest.badge),
    ),
  // Every capsule with every mood in every shape: six capsules, three moods and three shapes each
  // make 54 sparks per language.
  capsules: (locale) => {
    const texts = textsIn(locale, WONDER_TEXTS).capsules;
    return wonderCapsules(texts).flatMap((capsule) =>
      capsuleMoods(texts).flatMap((mood) =>
        capsuleShapes(texts, capsule).map((shape) =>
          composeCapsuleSpark(texts, locale, capsule, mood, shape),
        ),
      ),
    );
  },
  clashes: (locale) =>
    CLASH_IDS.flatMap((id) =>
      (['a', 'b'] as const).map((side) =>
        clashSpark(play(locale), textsIn(locale, WONDER_PLAY_TEXTS).clashes, id, side),
      ),
    ),
  gacha: (locale) => gachaItems(textsIn(locale, WONDER_PLAY_TEXTS).prizes).map(gachaSpark),
  'formulas with two chips': (locale) =>
    alchemyFormulas(textsIn(locale, WONDER_PLAY_TEXTS).recipes).map((formula) =>
      alchemySpark(formula, ['cyber-contrast', 'holographic']),
    ),
  'pairs of the collider': (locale) => {
    // Each mode meets each pair from the two wheels, so the number of sparks is the modes times
    // the length of one wheel times the length of the other.
    const [wheelA, wheelB] = colliderWheels(textsIn(locale, WONDER_PLAY_TEXTS).mixes);
    return COLLIDER_MODES.flatMap(({ id }) =>
      wheelA.flatMap((a) =>
        wheelB.map((b) =>
          colliderSpark(id, a, b, { kicker: play(locale).collider.kicker, locale }),
        ),
      ),
    );
  },
  'picks for the satchel': (locale) => getWonderModuleCopy(locale).satchelPicks,
  'collisions for a pool': (locale) =>
    getColliderFallbackItems(textsIn(locale, WONDER_TEXTS).picks, 'Mix').map((item) =>
      cardSpark(item, ''),
    ),
  'lab games': (locale) => {
    const texts = { lab: textsIn(locale, WONDER_PLAY_TEXTS).lab, play: play(locale) };
    // Four sparks per game: one for the game as a whole, made without a slice, and one for each of
    // its three slices. The count is expected inside the maker, so a game with more or fewer
    // slices fails the table test before any spark is fitted.
    return wonderLabItems(texts.lab).flatMap((item) => {
      const slices = labSlices(texts, item.id);
      expect(slices).toHaveLength(3);
      return [undefined, ...slices].map((slice) => labSpark(texts, item, slice));
    });
  },
};

test.each(Object.entries(MAKERS))(
  'the satchel takes all %s in every language, each once, with the title whole',
  (makes, make) => {
    for (const locale of SUPPORTED_LOCALES) {
      const sparks = make(locale);
      const kept = sparks.map(fitSpark);
      // Two sparks with one id would make the set smaller than the list. A spark that yields
      // nothing reads as undefined here and is caught by the comparison of titles that follows.
      expect(new Set(kept.map((spark) => spark?.id)).size).toBe(sparks.length);
      expect(kept.map((spark) => spark?.title)).toEqual(sparks.map(({ title }) => title));
      // Only the collider's results may be longer than a card: they contain two words of any length.
      if (!makes.includes('collider')) {
        expect(kept.map((spark) => spark?.body)).toEqual(sparks.map(({ body }) => body));
      }
      // Looks at the sparks as made, before fitting. JSON leaves out keys whose value is
      // undefined, so that word turns up only where a missing text was joined into a string.
      expect(JSON.stringify(sparks)).not.toMatch(/\{\w+\}|undefined/);
    }
  },
);

test('a long comment fits into what is made of it, in every language', () => {
  for (const texts of SUPPORTED_LOCALES.map(play)) {
    // The name has 40 characters, which leaves 8 for the title's own words if it is quoted whole.
    // The comment below has 2200 against a limit of 320, so the prompt has to shorten it.
    const title = formatCommentInsightTitle(texts, 'A name that goes on and on and on and on');
    const prompt = formatCommentInsightPrompt(texts, 'many words '.repeat(200));
    expect([title.length <= 48, prompt.length <= 320]).toEqual([true, true]);
  }
});

test('each side of a clash is quoted whole', () => {
  // The key must stay "clashes": a lookup that finds nothing gives an empty list, and then the
  // loop has nothing to check.
  for (const spark of SUPPORTED_LOCALES.flatMap((locale) => MAKERS.clashes?.(locale) ?? [])) {
    expect(spark.prompt).toContain(spark.body);
  }
});

test('a plan is put together as its language does it', () => {
  const compose = (locale: LocaleCode) => {
    const texts = textsIn(locale, WONDER_TEXTS).capsules;
    // Taken by position: the first and fourth capsules are study and kickoff, and the first mood
    // is tender. Reordering either table in capsules.ts changes what this test composes.
    const [study, , , kickoff] = wonderCapsules(texts);
    const [tender] = capsuleMoods(texts);
    return [study, kickoff].map((capsule) => {
      // Study takes its first shape, music, and kickoff its last, visual, through at(-1).
      const shape = capsule && capsuleShapes(texts, capsule).at(capsule === study ? 0 : -1);
      return capsule && tender && shape
        ? composeCapsuleSpark(texts, locale, capsule, tender, shape)
        : null;
    });
  };
  const [score, artwork] = compose('en');
  expect(score).toMatchObject({
    id: 'capsule.study.tender.music',
    title: 'Study hour · A score',
    category: 'music',
    tone: 'violet',
  });
  expect(score?.prompt).toMatch(/^Make a score for an hour of studying: a tender voice/);
  expect(artwork?.prompt).toMatch(/^Make an artwork for/);
  expect(compose('zh')[0]?.title).toBe('学习时光·一段配乐');
});
