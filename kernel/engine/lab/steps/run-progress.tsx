/*
 * Draws a title with the state of the run beside it and a thin bar below. Both come from the
 * status and progress of a RunState, which the caller passes in; nothing is kept here. While the
 * status is idle, the texts and the track's colour are left out, but the track keeps its height.
 */
import { StyleSheet, View } from 'react-native';
import { LabCardTitle } from '@/kernel/engine/lab/lab-card-title';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { RunState } from './run-state';

/**
 * Picked from RunState, so that the heading can't drift from the types that the run itself uses.
 */
type RunProgressProps = Pick<RunState, 'status' | 'progressPercent'> & { title: string };

/**
 * The heading of the steps. During a run it shows the progress, and then the result. This uses room that is always
 * there, so that nothing moves under the user's finger.
 */
export function RunProgress({ title, status, progressPercent }: RunProgressProps) {
  const texts = useTexts(LAB_TEXTS).steps;
  const { accent, textMuted } = useColors();
  // Rounded once for the text, the spoken value and the width of the bar, so that they agree: 66.7
  // gives 67 in all three.
  const percent = Math.round(progressPercent);
  const isIdle = status === 'idle';
  // Needs an entry for each RunStatus. The idle text is empty and not left out, because the live
  // region stays mounted: the first status then arrives as a change of its content, which a screen
  // reader can announce.
  const label = {
    idle: '',
    running: texts.runPlays,
    completed: texts.runCompleted,
    failed: texts.runFailed,
    paused: texts.runPaused,
  }[status];
  return (
    <View style={styles.column}>
      <LabCardTitle
        icon="layers"
        title={title}
        action={
          <View style={styles.state}>
            <LiveRegion>
              <AppText size="caption" tone="muted">
                {label}
              </AppText>
            </LiveRegion>
            {!isIdle && (
              <AppText size="caption" tone="accent" style={styles.percent}>
                {`${percent}%`}
              </AppText>
            )}
          </View>
        }
      />
      <View
        {...(!isIdle && {
          accessible: true,
          ...a11yProgress(percent, { label, valueText: `${percent}%` }),
        })}
        style={[styles.track, !isIdle && { backgroundColor: colorAlpha(textMuted, 0.24) }]}
      >
        <View style={[styles.fill, { width: `${percent}%`, backgroundColor: accent }]} />
      </View>
    </View>
  );
}

/**
 * Digits of equal width keep the percentage from shaking as it counts up. The track hides what
 * overflows, so the fill stays within its rounded ends.
 */
const styles = StyleSheet.create({
  column: { gap: space.xs },
  state: { flexShrink: 1, flexDirection: 'row', gap: space.sm },
  percent: { fontVariant: ['tabular-nums'] },
  track: { height: 4, borderRadius: radius.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: radius.pill },
});
