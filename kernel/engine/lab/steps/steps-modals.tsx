/*
 * Places the flame graph, the step drawer and the two dialogs of the card, and holds no state of
 * its own. What is open comes in as props, and closing or inspecting goes back through callbacks.
 * The flame graph is mounted just while it is shown, so its folded and selected spans are
 * forgotten when it is hidden. The others stay mounted and are told by `visible`.
 */
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { TraceFlameGraphView } from '@/kernel/engine/lab/trace/trace-view';
import { CollabSessionModal } from './collab-modal';
import { PlaybookDslModal } from './dsl-modal';
import type { StepStatus } from './run-state';
import { StepInspectorDrawer } from './step-inspector';

interface LabStepsModalsProps {
  steps: readonly OrchStep[];
  kindLabel: string;
  playbookId?: string;
  /**
   * Its first 16 characters, after `tr_`, make the id of the trace, so the same fingerprint gives
   * the same id each time. When it is undefined, the flame graph makes an id of its own.
   */
  fingerprint?: string;
  isBudgetBreached: boolean;
  showFlameGraph: boolean;
  onInspectStep: (stepId: string) => void;
  /**
   * Null closes the drawer. The drawer then still gets a step of null and an index of 0.
   */
  inspectingStep: { step: OrchStep; index: number } | null;
  inspectorStatus: StepStatus;
  /** Null while the step has not run. */
  inspectorDurationMs: number | null;
  onCloseInspector: () => void;
  /** Rejects when the step didn't succeed. */
  onRetryStep: (stepId: string, note?: string) => Promise<void>;
  showDslModal: boolean;
  onCloseDslModal: () => void;
  showCollabModal: boolean;
  onCloseCollabModal: () => void;
}

/** All that opens from the card of the steps. */
export function LabStepsModals({
  steps,
  kindLabel,
  playbookId,
  fingerprint,
  isBudgetBreached,
  showFlameGraph,
  onInspectStep,
  inspectingStep,
  inspectorStatus,
  inspectorDurationMs,
  onCloseInspector,
  onRetryStep,
  showDslModal,
  onCloseDslModal,
  showCollabModal,
  onCloseCollabModal,
}: LabStepsModalsProps) {
  return (
    <>
      {showFlameGraph && (
        <TraceFlameGraphView
          steps={steps}
          traceId={fingerprint && `tr_${fingerprint.slice(0, 16)}`}
          baggage={{
            kind: kindLabel,
            playbookId: playbookId ?? 'draft',
            budget: isBudgetBreached ? 'breached' : '$0.50',
          }}
          onInspectStep={onInspectStep}
        />
      )}
      <StepInspectorDrawer
        visible={inspectingStep !== null}
        step={inspectingStep?.step ?? null}
        index={inspectingStep?.index ?? 0}
        status={inspectorStatus}
        durationMs={inspectorDurationMs}
        onClose={onCloseInspector}
        onRetryStep={onRetryStep}
      />
      <PlaybookDslModal
        visible={showDslModal}
        steps={steps}
        kindLabel={kindLabel}
        playbookId={playbookId}
        onClose={onCloseDslModal}
      />
      <CollabSessionModal
        visible={showCollabModal}
        goal={kindLabel}
        playbookId={playbookId}
        onClose={onCloseCollabModal}
      />
    </>
  );
}
