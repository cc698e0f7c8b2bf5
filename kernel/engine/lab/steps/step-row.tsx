/*
 * Draws one step of the plan as a pressable row with its mark, title, badges and move buttons. A
 * press gives a light haptic and opens the inspector through onInspect, while the move buttons sit
 * apart as actions and report through onMove. Status, order and lock come in as props, so the row
 * follows the run without any state of its own.
 */
import { StyleSheet, View } from 'react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { StepStatus } from './run-state';
import { stepBadge } from './step-badges';
import { StepMark } from './step-mark';
import { StepMoves } from './step-moves';

interface StepRowProps {
  step: OrchStep;
  /**
   * Counts from 0. The mark and the spoken label add 1, while onMove gets it unchanged.
   */
  index: number;
  total: number;
  status: StepStatus;
  /** True while a run plays: the steps can't be moved then. */
  locked: boolean;
  onInspect: () => void;
  onMove: (from: number, to: number) => void;
}

export function StepRow({ step, index, total, status, locked, onInspect, onMove }: StepRowProps) {
  const texts = useTexts(LAB_TEXTS).steps;
  const { statusRunning } = useTexts(LAB_TEXTS).trace;
  const { accent } = useColors();
  // Two strengths of the accent for this status: a running step gets a full border and a fill of
  // 0.12, a pending one a border of 0.2 and no fill. FRAMES stands below the component, which
  // works because it is read only when a row renders, after the module has loaded.
  const [edge, fill] = FRAMES[status];
  const isRunning = status === 'running';
  // Null for a kind without a word of its own; the row then shows no such badge.
  const badge = stepBadge(step.kind);
  // A step without a dependsOn list counts as needing nothing, and 0 hides the badge.
  const needed = step.dependsOn?.length ?? 0;
  // The parts that are read out. When the step isn't running the last one is false and is filtered
  // out before joining, so no stray comma is left at the end.
  const label = [texts.inspectStepA11y(index + 1), step.title, isRunning && statusRunning];
  return (
    <PressArea
      label={label.filter(Boolean).join(', ')}
      onPress={() => {
        hapticLight();
        onInspect();
      }}
      actions={<StepMoves index={index} total={total} locked={locked} onMove={onMove} />}
      style={[
        styles.row,
        { borderColor: colorAlpha(accent, edge), backgroundColor: colorAlpha(accent, fill) },
      ]}
      areaStyle={styles.area}
    >
      <StepMark status={status} position={index + 1} />
      <View style={styles.lines}>
        <AppText numberOfLines={3} selectable={false} style={styles.title}>
          {step.title}
        </AppText>
        <View style={styles.badges}>
          <AppText tone="muted" numberOfLines={1} selectable={false} style={styles.inside}>
            {step.capability ?? [step.kind, step.port].filter(Boolean).join(' · ')}
          </AppText>
          {/* As high as its neighbour: a badge would let the row jump when it comes. */}
          {isRunning && (
            <AppText size="caption" tone="accent" selectable={false} style={styles.tag}>
              {statusRunning}
            </AppText>
          )}
          {needed > 0 && <AppBadge label={texts.dependsOnCount(needed)} tone="muted" />}
          {badge && <AppBadge label={texts[badge]} />}
        </View>
      </View>
    </PressArea>
  );
}

/** How strongly the accent shows in the frame, and inside it. */
const FRAMES: Record<StepStatus, [edge: number, fill: number]> = {
  running: [1, 0.12],
  completed: [0.5, 0.06],
  failed: [0.2, 0],
  pending: [0.2, 0],
};

/**
 * The lines may shrink below the width of their text, so a long title wraps and doesn't push the
 * move buttons out of the row. The badges wrap too, so that several of them fit on a narrow
 * screen.
 */
const styles = StyleSheet.create({
  row: { paddingStart: space.md, borderWidth: 1, borderRadius: radius.sm },
  area: { minHeight: 56, paddingVertical: space.sm },
  lines: { flex: 1, minWidth: 0, gap: space.xs },
  title: { fontSize: 14, fontWeight: '700' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  // Small, since nothing here is important.
  inside: { fontSize: 11 },
  tag: { fontWeight: '700' },
});
