/*
 * Shows a coloured status pill, the app's title and a line of explanation. Two flags choose one of
 * three states, and the same choice sets both words and colours. Only the pill stands in the live
 * region; title and line are outside it.
 */
import { StyleSheet, View } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useStatePaint } from './state-paint';

interface ForgingStatusProps {
  title: string;
  isDoneState: boolean;
  hasFailed: boolean;
}

/** How it stands with the app, and which one it is. */
export function ForgingStatus({ title, isDoneState, hasFailed }: ForgingStatusProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).dev;
  const { textMuted } = useColors();
  // Called even when the app has failed, because a hook must run on every render. Its result is
  // then left unused.
  const paint = useStatePaint(isDoneState);
  // Failure comes first here and in the texts below. If both flags were set, the pill would be
  // grey and say that it failed, so the two choices must keep the same order.
  const { fill, ink } = hasFailed ? { fill: textMuted, ink: textMuted } : paint;
  const [status, line] = hasFailed
    ? [texts.statusFailed, texts.failedHint]
    : isDoneState
      ? [texts.statusReady, texts.readyPulling]
      : [texts.statusDeveloping, texts.cloudDeploying];
  return (
    <>
      <LiveRegion>
        <View style={[styles.status, { backgroundColor: colorAlpha(fill, 0.15) }]}>
          <View style={[styles.dot, { backgroundColor: fill }]} />
          <AppText size="caption" style={[styles.bold, { color: ink }]}>
            {status}
          </AppText>
        </View>
      </LiveRegion>
      <Heading>
        <AppText size="heading" style={[styles.centred, styles.bold]}>
          {title}
        </AppText>
      </Heading>
      <AppText tone="muted" style={styles.centred}>
        {line}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderRadius: radius.pill,
  },
  dot: { width: 7, height: 7, borderRadius: radius.pill },
  centred: { textAlign: 'center' },
  bold: { fontWeight: '700' },
});
