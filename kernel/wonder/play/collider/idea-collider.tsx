/*
 * Pairs a word from each of two wheels and shows what the chosen mode makes of them. The state is
 * small: a position on each wheel and the mode. The words, the spark and the accent are worked out
 * from it at each render, so a change of language rewrites the card and keeps the pair. The mix
 * button turns both wheels, a tap on a slot turns its own, and the pills change the mode for the
 * same pair.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { MarkPill } from '@/kernel/wonder/cards/mark-pill';
import { PlayActions } from '@/kernel/wonder/play/play-actions';
import { PlayCard } from '@/kernel/wonder/play/play-card';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { colliderSpark } from './collide';
import { type ColliderElement, colliderWheels } from './elements';
import { ModePills } from './mode-pills';
import { COLLIDER_MODES, type ColliderMode } from './modes';

/** Two words that never met, and what comes of it. */
export function WonderIdeaCollider() {
  const locale = useLocale();
  const { collider } = useTexts(WONDER_PLAY_TEXTS);
  const { playSeeded } = useTexts(WONDER_TEXTS);
  const [wheelA, wheelB] = colliderWheels(useTexts(WONDER_PLAY_TEXTS).mixes);
  // The positions sit in one state, so that one press can move both at once. The -1 tells other
  // that there is no current word, and the function form draws the first pair only at mount.
  const [[atA, atB], setAt] = useState(() => [other(-1, wheelA), other(-1, wheelB)]);
  const [mode, setMode] = useState<ColliderMode>(COLLIDER_MODES[0].id);
  const a = wheelA[atA];
  const b = wheelB[atB];
  // Comes after the hooks, whose order must not change between renders. An empty wheel ends here:
  // other starts it at 0, and there is nothing at 0.
  if (!a || !b) return null;

  const { accent } = COLLIDER_MODES.find(({ id }) => id === mode) ?? COLLIDER_MODES[0];
  const spark = colliderSpark(mode, a, b, { kicker: collider.kicker, locale });
  // The result, the assistant and the studio read the same spark, so what is shown belongs to what
  // is sent. A slot passes the other wheel's position on unchanged.
  return (
    <PlayCard
      title={collider.title}
      sub={collider.sub}
      action={
        <CardButton
          flat
          icon="shuffle"
          label={collider.mix}
          repeats
          onPress={() => setAt([other(atA, wheelA), other(atB, wheelB)])}
        />
      }
    >
      <View style={styles.slots}>
        <Slot element={a} onPress={() => setAt([other(atA, wheelA), atB])} />
        <AppIcon name="bolt" size={16} color={accent} />
        <Slot element={b} onPress={() => setAt([atA, other(atB, wheelB)])} />
      </View>
      <ModePills value={mode} onChange={setMode} />
      <Result
        title={spark.title}
        summary={spark.body}
        badge={getSparkCategoryMeta(mode, locale).label}
        accent={accent}
      />
      <PlayActions
        spark={spark}
        tint={accent}
        onAsk={() => wonderNav().openAssistant(spark.prompt)}
        onCreate={() =>
          openCreateStudio(mode, spark.prompt, interpolate(playSeeded, { name: spark.title }))
        }
      />
    </PlayCard>
  );
}

/** By chance, and never the same one again. */
function other(at: number, { length }: readonly unknown[]): number {
  // With no current word, each position is open.
  if (at < 0) return Math.floor(Math.random() * length);
  // Steps ahead by 1 up to length - 1, so not by a full round back to the same word. On a wheel of
  // 8 at position 6, a random part of 3 makes 6 + 1 + 3 = 10, which wraps to 2. A wheel with a
  // single word stays at 0.
  return (at + 1 + Math.floor(Math.random() * (length - 1))) % length;
}

/**
 * Shows the word and is also the button that replaces it. The accent comes from the word's
 * category, not from the mode, so the two slots can differ in color.
 */
function Slot({ element, onPress }: { element: ColliderElement; onPress: () => void }) {
  const { slotHint } = useTexts(WONDER_PLAY_TEXTS).collider;
  const { inset, text, muted, isDark } = useWonderSkin();
  const { name, category, accent } = element;
  return (
    <Touchable
      label={name}
      hint={slotHint}
      worded
      repeats
      onPress={onPress}
      style={[styles.slot, { backgroundColor: inset, borderColor: colorAlpha(accent, 0.4) }]}
      pressedStyle={CARD_PRESSED}
    >
      <AppText selectable={false} style={[styles.small, { color: tagInk(accent, isDark) }]}>
        {category}
      </AppText>
      <AppText
        numberOfLines={2}
        selectable={false}
        android_hyphenationFrequency="normal"
        style={[styles.name, { color: text }]}
      >
        {name}
      </AppText>
      <AppText selectable={false} style={[styles.small, { color: muted }]}>
        {slotHint}
      </AppText>
    </Touchable>
  );
}

/**
 * Strings that are already translated and filled in; the accent is that of the mode, not of a
 * word.
 */
interface ResultProps {
  title: string;
  summary: string;
  badge: string;
  accent: string;
}

function Result({ title, summary, badge, accent }: ResultProps) {
  const { inset, text, muted, isDark } = useWonderSkin();
  return (
    <View style={[styles.result, { backgroundColor: inset }]}>
      <AppText style={[styles.title, { color: text }]}>{title}</AppText>
      <AppText style={[styles.summary, { color: muted }]}>{summary}</AppText>
      <View style={styles.badge}>
        <MarkPill label={badge} color={tagInk(accent, isDark)} />
      </View>
    </View>
  );
}

/**
 * The slots share the width equally and may shrink below their words, so a long name wraps, up to
 * two lines, instead of pushing the other slot aside.
 */
const styles = StyleSheet.create({
  slots: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  slot: {
    flex: 1,
    minWidth: 0,
    minHeight: 92,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    padding: 10,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  small: { fontSize: 11, fontWeight: '600', textAlign: 'center' },
  name: { fontSize: wonderType.cardTitle, lineHeight: 19, fontWeight: '800', textAlign: 'center' },
  result: { gap: 6, padding: 12, borderRadius: 12 },
  title: { fontSize: wonderType.cardTitle, lineHeight: 20, fontWeight: '800' },
  summary: { fontSize: wonderType.body, lineHeight: 18 },
  badge: { flexDirection: 'row' },
});
