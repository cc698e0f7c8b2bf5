import { StyleSheet, View } from 'react-native';
import { LAB_STEPS_TEXTS } from '@/kernel/i18n/modules/lab-steps/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { RunState } from './run-state';

interface RunProgressProps extends Pick<RunState, 'status' | 'progressPercent'> {
  /** What stands there before the first run. It keeps the room, so that nothing jumps when one starts. */
  idleLabel: string;
}

/** How far the run is that plays, or how the last one went. */
export function RunProgress({ status, progressPercent, idleLabel }: RunProgressProps) {
  const texts = useTexts(LAB_STEPS_TEXTS);
  const { accent, textMuted } = useColors();
  const percent = Math.round(progressPercent);
  const isIdle = status === 'idle';
  const label = {
    idle: idleLabel,
    running: texts.runPlays,
    completed: texts.runCompleted,
    failed: texts.runFailed,
    paused: texts.runPaused,
  }[status];
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <View style={styles.label}>
          <LiveRegion>
            <AppText size="caption" tone="muted">
              {label}
            </AppText>
          </LiveRegion>
        </View>
        {!isIdle && (
          <AppText size="caption" tone="accent" style={styles.percent}>
            {`${percent}%`}
          </AppText>
        )}
      </View>
      <View
        {...(!isIdle && {
          accessible: true,
          ...a11yProgress(percent, { label, valueText: `${percent}%` }),
        })}
        style={[styles.track, { backgroundColor: colorAlpha(textMuted, 0.24) }]}
      >
        <View style={[styles.fill, { width: `${percent}%`, backgroundColor: accent }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  head: { flexDirection: 'row', gap: space.md },
  label: { flex: 1 },
  percent: { fontVariant: ['tabular-nums'] },
  track: { height: 4, borderRadius: radius.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: radius.pill },
});
