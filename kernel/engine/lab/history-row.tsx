/*
 * Draws one past run: a status dot and the goal, the number of steps with the duration, and two
 * buttons. It keeps no state; the card above decides which row is busy and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import type { TraceRun } from '@/kernel/bff/orch/trace-run';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { BAD, GOOD } from './trace/status-color';

interface HistoryRowProps {
  run: TraceRun;
  /**
   * Marks only the replay button as busy; the goal can still be taken over meanwhile.
   */
  isOpening: boolean;
  onReplay: () => void;
  onSelectGoal?: (goal: string, kindId: string | null) => void;
}

export function HistoryRow({ run, isOpening, onReplay, onSelectGoal }: HistoryRowProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { textMuted } = useColors();
  // The duration is printed as it comes, neither rounded nor turned into seconds: 1500 reads as
  // 1500ms.
  const { rootSpanName, status, totalDurationMs, spanCount, attributes } = run;
  // The same value is shown and handed to onSelectGoal, so the user gets the goal that the row
  // displays. Only a missing goal falls back to the span name; an empty one stays empty.
  const goal = attributes?.goal ?? rootSpanName;
  // A status other than these two finds no entry, and its dot takes the muted text colour.
  const tones: { readonly [status: string]: string } = { ok: GOOD, error: BAD };
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={[styles.dot, { backgroundColor: tones[status] ?? textMuted }]} />
        <AppText numberOfLines={1} style={styles.goal}>
          {goal}
        </AppText>
      </View>
      <AppText size="caption" tone="muted">
        {`${texts.stepsCount(spanCount)} · ${totalDurationMs}ms`}
      </AppText>
      <View style={styles.buttons}>
        <PillButton icon="eye" label={texts.replayAction} busy={isOpening} onPress={onReplay} />
        <PillButton
          icon="plus"
          label={texts.restoreGoalAction}
          onPress={() => onSelectGoal?.(goal, attributes?.kindId ?? null)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  dot: { width: 8, height: 8, borderRadius: radius.pill },
  goal: { flex: 1, minWidth: 0, fontWeight: '600' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm, paddingTop: space.xs },
});
