/*
 * Shows how long the app has been in the making and about how long it may still take. It has no
 * timer of its own: the seconds come in as a prop, and each new value renders the card again. When
 * the app is ready, the same card shows the total time in place of the estimate, with other words,
 * icon and colours.
 */
import { StyleSheet, View } from 'react-native';
import { formatClockDuration } from '@/kernel/i18n/clock-format';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useStatePaint } from './state-paint';

interface NativeDevStopwatchProps {
  isDoneState: boolean;
  /**
   * Whole seconds. The polling hook stops counting when the app is no longer pending, so on a
   * finished card this is the total.
   */
  elapsedSeconds: number;
}

/** Most apps take about as long. */
const USUAL_SECONDS = 25;

export function NativeDevStopwatch({ isDoneState, elapsedSeconds }: NativeDevStopwatchProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).dev;
  const { fill, ink } = useStatePaint(isDoneState);
  // A plain countdown from the usual time that doesn't look at the real progress. After 10 seconds
  // it says 15, and from 24 seconds on it stays at 1, so a slow app never shows zero or a negative
  // time.
  const left = Math.max(1, USUAL_SECONDS - elapsedSeconds);
  return (
    <AppCard style={[styles.card, { borderColor: colorAlpha(fill, 0.35) }]}>
      <View style={styles.row}>
        <AppIcon name={isDoneState ? 'check' : 'clock'} size={16} color={ink} />
        <AppText size="caption" style={[styles.bold, { color: ink }]}>
          {isDoneState ? texts.stopwatchDoneTitle : texts.stopwatchLiveTitle}
        </AppText>
      </View>
      <View style={[styles.row, styles.figures]}>
        <AppText size="title" style={[styles.digits, isDoneState && { color: ink }]}>
          {formatClockDuration(elapsedSeconds)}
        </AppText>
        <View style={[styles.tag, { backgroundColor: colorAlpha(fill, 0.15) }]}>
          <AppText size="caption" style={[styles.bold, { color: ink }]}>
            {isDoneState
              ? interpolate(texts.stopwatchDoneTotal, { sec: elapsedSeconds })
              : `~${left}${texts.secondsUnit}`}
          </AppText>
        </View>
      </View>
      <AppText size="caption" tone="muted">
        {isDoneState ? texts.deployDoneDesc : texts.deployPendingDesc}
      </AppText>
    </AppCard>
  );
}

/**
 * Tabular figures keep the clock from shifting sideways each second. The row of figures may wrap,
 * so a long total moves below the clock.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  figures: { flexWrap: 'wrap' },
  digits: { fontWeight: '800', fontVariant: ['tabular-nums'] },
  tag: { paddingHorizontal: space.sm, paddingVertical: space.xs, borderRadius: radius.pill },
  bold: { fontWeight: '700' },
});
