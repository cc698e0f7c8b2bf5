/*
 * Shows how far the work is, as a title, a figure, a bar and the list of steps. The figure, the
 * title and the steps follow the percentage and change at once, while the bar follows the animated
 * value and glides after them. When the app is ready, the title and the colours change too.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { DEV_PHASES, phaseIndexAt } from './phases';
import { useStatePaint } from './state-paint';
import { NativeDevStepIndicator } from './step-indicator';

interface ForgingProgressCardProps {
  isDoneState: boolean;
  percent: number;
  /** From 0 to 100, on its way to the percentage. */
  progressAnim: Animated.Value;
}

export function ForgingProgressCard({
  isDoneState,
  percent,
  progressAnim,
}: ForgingProgressCardProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).dev;
  const { fill, ink } = useStatePaint(isDoneState);
  const { textMuted } = useColors();
  // The phase is derived from the percentage alone, so the title and the steps below can't
  // disagree. For example, 48 and 68 both give phase 1, 86 gives phase 2 and 95 gives phase 3.
  const phaseIndex = phaseIndexAt(percent);
  const title = isDoneState ? texts.deployDoneTitle : texts[DEV_PHASES[phaseIndex].title];
  // Turns the animated number into a width without a render for each frame: a value of 48 becomes
  // '48%' of the track.
  const width = progressAnim.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <AppCard style={styles.card}>
      <View style={styles.head}>
        <AppText style={[styles.title, styles.bold]}>{title}</AppText>
        <AppText style={[styles.percent, styles.bold, { color: ink }]}>{`${percent}%`}</AppText>
      </View>
      <View
        accessible
        {...a11yProgress(percent, { label: title, valueText: `${percent}%` })}
        style={[styles.track, { backgroundColor: colorAlpha(textMuted, 0.24) }]}
      >
        <Animated.View style={[styles.fill, { width, backgroundColor: fill }]} />
      </View>
      <NativeDevStepIndicator isDoneState={isDoneState} currentPhaseIndex={phaseIndex} />
    </AppCard>
  );
}

/**
 * The track hides what overflows, so a short fill keeps within its rounded ends. Tabular figures
 * keep the percentage from shifting as its digits change.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: space.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  title: { flex: 1 },
  bold: { fontWeight: '700' },
  percent: { fontVariant: ['tabular-nums'] },
  track: { height: 7, borderRadius: radius.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: radius.pill },
});
