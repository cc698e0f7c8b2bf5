/*
 * Pins down which ideas a day gets, how the gaps of an incomplete idea are filled and which view a
 * shuffle reaches.
 */
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { loadAllTexts } from '@/kernel/i18n/language-files';
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { parseRow } from '@/kernel/wonder/sparks/wonder-spark';
import { almanacDayIndex, almanacSeeds, wonderAlmanacDeck } from './almanac-deck';
import { cardSpark, leadSpark } from './card-spark';
import { offerLeadRoller, rollWonderDay } from './day-roll';

const LINES = SPARKS_TEXTS.english.almanac;
/**
 * West of Greenwich, 23:30 is already the next date in UTC, so counting days by UTC time would
 * give other ideas there.
 */
const NEW_YEAR = new Date(2025, 0, 1, 23, 30);

test.each([
  [0, ['fold', 'parallel', 'frequency']],
  [1, ['street', 'fold', 'street']],
  [2, ['fold', 'split', 'silent']],
  [3, ['street', 'frequency', 'manual']],
])('each day has its ideas, and each offset others: %i', (offset, ids) => {
  // The day is 20089, so offset 0 has the seed 622759: from place 11 in steps of 11 it reaches 11,
  // 8 and 5. Offset 1 has step 7, half the list of 14, so its third idea is the first again.
  const deck = wonderAlmanacDeck(LINES, almanacDayIndex(NEW_YEAR), offset);
  expect(deck.map(({ id }) => id)).toEqual(ids.map((id) => `almanac.${id}`));
});

test.each(SUPPORTED_LOCALES)('every idea can be kept in %s', async (locale) => {
  await loadAllTexts(locale);
  const lines = textsIn(locale, SPARKS_TEXTS).almanac;
  // The seed grows by 31 a day, which shares no factor with 14, so the first picks alone reach
  // each idea within 14 days.
  const all = Array.from({ length: 28 }, (_, day) => wonderAlmanacDeck(lines, day)).flat();
  expect(new Set(all.map(({ id }) => id)).size).toBe(14);
  for (const spark of all) expect(parseRow(spark)).toMatchObject(spark);
  if (locale !== 'en') expect(lines.timer).not.toEqual(LINES.timer);
});

test('a card makes up for what an idea lacks, and a lead looks like its category', () => {
  const item = { id: 'a', title: 'A tiny clock', body: 'b', prompt: 'p', tone: 'teal' } as const;
  expect(cardSpark({ ...item, icon: 'nothing', category: '' }, 'AI Spark')).toMatchObject({
    kicker: 'AI Spark',
    icon: 'bolt',
    category: 'coding',
    route: 'create',
  });
  // No kicker, the section's name and a kicker that contains the label all leave just the label;
  // "Now" is added to it.
  const lead = (kicker?: string) => leadSpark({ ...item, kicker, category: 'visual' }, 'en').kicker;
  expect([lead(), lead('今日奇妙'), lead('Image Gen now'), lead('Now')]).toEqual([
    'Image Gen',
    'Image Gen',
    'Image Gen',
    'Image Gen · Now',
  ]);
  expect(almanacSeeds(LINES, NEW_YEAR, [0, 1])).toHaveLength(6);
});

test('shuffling the day turns the lead that is on show', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const leaveFirst = offerLeadRoller(first);
  offerLeadRoller(second);
  // The first view leaves after the second has registered, and this must not remove the second's
  // function.
  leaveFirst();
  rollWonderDay();
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
