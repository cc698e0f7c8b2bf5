/*
 * Draws a card with a title, a line of detail, a progress bar and a row of steps. It holds no
 * state: the percentage and the active step come from the caller as separate props, and neither is
 * worked out from the other. Step draws one dot with its label, and both components take their
 * colours from the current theme.
 */
import { StyleSheet, View } from 'react-native';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { readPercent } from '@/kernel/ui/progress/percent';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { palette } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppMissionProps {
  /**
   * Shown as the heading and also given to the progress bar as its accessibility label.
   */
  title: string;
  meta: string;
  percent: number;
  /**
   * The texts serve as React keys, so they have to differ from one another.
   */
  steps: readonly string[];
  /** The step at work. It and those before it are drawn as reached. */
  activeIndex: number;
}

/** How far something of several steps has come. */
export function AppMission({ title, meta, percent, steps, activeIndex }: AppMissionProps) {
  const { accent, textMuted } = useColors();
  // One reading feeds three places: the exact value sets the width of the bar, the rounded one
  // goes to its accessibility value, and the text is both shown and read out.
  const { exact, rounded, text } = readPercent(percent);
  return (
    <AppCard style={styles.card}>
      <View style={styles.head}>
        <IconDisc icon="robot" side={40} />
        <View style={styles.texts}>
          <AppText style={styles.title}>{title}</AppText>
          <View style={styles.meta}>
            <View style={styles.live} />
            <AppText size="caption" tone="muted" style={styles.metaText}>
              {meta}
            </AppText>
          </View>
        </View>
        <AppText tone="accent" style={styles.percent}>
          {text}
        </AppText>
      </View>
      <View
        accessible
        {...a11yProgress(rounded, { label: title, valueText: text })}
        style={[styles.track, { backgroundColor: colorAlpha(textMuted, 0.24) }]}
      >
        <View style={[styles.fill, { width: `${exact}%`, backgroundColor: accent }]} />
      </View>
      <View style={styles.steps}>
        {steps.map((step, index) => (
          <Step key={step} label={step} reached={index <= activeIndex} />
        ))}
      </View>
    </AppCard>
  );
}

/**
 * The dot has a border of the same width in both states, so it doesn't change size when the step
 * is reached.
 */
function Step({ label, reached }: { label: string; reached: boolean }) {
  const { accent, textMuted } = useColors();
  return (
    <View style={styles.step}>
      <View
        style={[
          styles.pip,
          reached ? { backgroundColor: accent, borderColor: accent } : { borderColor: textMuted },
        ]}
      />
      <AppText size="caption" tone={reached ? 'accent' : 'muted'} style={styles.stepText}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * The track clips its fill, which keeps the ends round at small widths. Digits of equal width hold
 * the percentage steady as it changes. The steps wrap on a narrow screen, and a long label shrinks
 * rather than pushing past the card.
 */
const styles = StyleSheet.create({
  card: { gap: space.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  // Next to the avatar in a language that runs from right to left, too.
  title: { alignSelf: 'flex-start', fontWeight: '700' },
  meta: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  metaText: { flexShrink: 1 },
  live: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette.mint },
  percent: { fontWeight: '800', fontVariant: ['tabular-nums'] },
  track: { height: 4, borderRadius: radius.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: radius.pill },
  steps: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.lg, rowGap: space.xs },
  step: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  pip: { width: 8, height: 8, borderRadius: 4, borderWidth: 1.5 },
  stepText: { flexShrink: 1, fontWeight: '600' },
});
