/*
 * Shows the lab as a full sheet in which a goal, a kind and an order of steps become one pending
 * plan. The outer component owns the window and its opening and closing; the body owns the plan
 * through useLabPlan and passes its values and callbacks to the cards. Goals from presets, past
 * runs and forks flow back into that same plan. Applying hands it to the parent.
 */
import { useState } from 'react';
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { SheetPanel } from '@/kernel/ui/sheets/sheet-panel';
import { sheetStyles } from '@/kernel/ui/sheets/sheet-styles';
import { SurfaceWindow } from '@/kernel/ui/sheets/surface-window';
import { type SurfaceLife, useSurfaceLife } from '@/kernel/ui/sheets/use-surface-life';
import { AppText } from '@/kernel/ui/text/app-text';
import { LabHistoryCard } from './history-card';
import { HistoryReplayModal } from './history-replay-modal';
import { LabApplyButton } from './lab-apply-button';
import { LabGoalCard } from './lab-goal-card';
import { LabHeader } from './lab-header';
import type { OrchPending } from './lab-kinds';
import { LabTemplateCard } from './lab-template-card';
import { LabStepsCard } from './steps/steps-card';
import { useLabPlan } from './use-lab-plan';

interface KernelHomeLabSheetProps {
  visible: boolean;
  /** Each opening begins with it. */
  initialGoal: string;
  onClose: () => void;
  /**
   * Called only with a plan, never with null.
   */
  onApply: (plan: OrchPending) => void;
}

/** Where a goal becomes a plan, which the next send follows. Nothing runs from here. */
export function KernelHomeLabSheet({
  visible,
  initialGoal,
  onClose,
  onApply,
}: KernelHomeLabSheetProps) {
  const { labTitle } = useTexts(HOME_TEXTS);
  // The window and the panel share this one life, so they enter and leave together. The header
  // closes through life.close instead of calling onClose itself.
  const life = useSurfaceLife({
    visible,
    content: initialGoal,
    onClose,
    enterMs: 280,
    exitMs: 220,
    dropsKeyboard: true,
  });
  // The goal is the key of the body, so a different initial goal mounts it anew: edits, the chosen
  // kind, the step order and an open replay are all dropped. The same goal as before does not
  // reset the body through this key.
  return (
    <SurfaceWindow
      life={life}
      title={labTitle}
      scrimStyle={sheetStyles.backdrop}
      style={[sheetStyles.root, sheetStyles.rootBottom]}
    >
      <LabBody key={initialGoal} life={life} initialGoal={initialGoal} onApply={onApply} />
    </SurfaceWindow>
  );
}

/**
 * Picked from the sheet's props, so the two cannot drift apart.
 */
interface LabBodyProps extends Pick<KernelHomeLabSheetProps, 'initialGoal' | 'onApply'> {
  life: SurfaceLife;
}

function LabBody({ life, initialGoal, onApply }: LabBodyProps) {
  const home = useTexts(HOME_TEXTS);
  const lab = useLabPlan(initialGoal);
  // Null as long as there is nothing to hand over; this is also what makes the apply button pale.
  const { goal, kindId, pending } = lab;
  // Graph and id are set together in one object, so the modal cannot show one run under the id of
  // another. Null closes it.
  const [replay, setReplay] = useState<{ flameGraph: FlameGraphNode; traceId: string } | null>(
    null,
  );

  // Does not close the sheet; that is up to whoever receives onApply. The check also narrows the
  // type, as the button calls this only when a plan is ready.
  function apply() {
    if (!pending) return;
    dismissKeyboard();
    onApply(pending);
  }

  // The replay modal stands beside the panel, not among its scrolling cards. After a successful
  // fork it first calls takeFork and then onClose, so the plan has the fork before the replay goes
  // away.
  return (
    <>
      <SheetPanel
        life={life}
        title={home.labTitle}
        size="full"
        ofCards
        header={<LabHeader onClose={life.close} />}
        footer={
          <>
            <AppText size="caption" tone="muted" maxFontSizeMultiplier={1.3}>
              {home.labApplyHint}
            </AppText>
            <LabApplyButton ready={pending !== null} onPress={apply} />
          </>
        }
      >
        <LabGoalCard goal={goal} onChangeGoal={lab.setGoal} />
        <LabTemplateCard
          kindId={kindId}
          hint={lab.hint}
          onToggleKind={lab.toggleKind}
          onSelectOfficialPreset={lab.takePreset}
        />
        <LabHistoryCard
          onSelectGoal={lab.takeGoal}
          onOpenFlameGraph={(flameGraph, traceId) => setReplay({ flameGraph, traceId })}
        />
        <LabStepsCard
          goal={goal}
          kindId={kindId}
          kindLabel={lab.kindLabel}
          playbookId={lab.playbookId}
          fingerprint={lab.fingerprint}
          steps={lab.steps}
          onMove={lab.move}
          onResumeSnapshot={lab.resume}
        />
      </SheetPanel>
      <HistoryReplayModal
        visible={replay !== null}
        flameGraph={replay?.flameGraph}
        traceId={replay?.traceId}
        onClose={() => setReplay(null)}
        onForkSuccess={lab.takeFork}
      />
    </>
  );
}
