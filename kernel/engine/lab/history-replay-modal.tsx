/*
 * Shows the flame graph of one past run in a centred modal and lets the user fork a new run from
 * one of its steps. The parent opens it by passing a flame graph and closes it by taking that
 * away; a kept copy fills the modal until it is gone. A successful fork goes to onForkSuccess, and
 * then the modal asks to be closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import { type ForkSnapshot, forkWorkflowRun } from '@/kernel/bff/orch/trace-runs';
import { isShowcaseTrace } from '@/kernel/bff/orch/trace-showcase';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { TraceFlameGraphView } from './trace/trace-view';

interface HistoryReplayModalProps {
  visible: boolean;
  flameGraph?: FlameGraphNode | null;
  traceId?: string;
  onClose: () => void;
  onForkSuccess?: (snapshot: ForkSnapshot) => void;
}

/** A past run, span by span; from each of its steps a new one can go on. */
export function HistoryReplayModal({
  visible,
  flameGraph,
  traceId,
  onClose,
  onForkSuccess,
}: HistoryReplayModalProps) {
  const { common } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const { replayAction, forkSuccessToast } = useTexts(LAB_TEXTS).trace;
  const [isForking, setForking] = useState(false);
  // It keeps its trace while it leaves.
  const [kept, setKept] = useState({ flameGraph, traceId });
  // Setting state while rendering makes React render again at once. The second pass finds the same
  // graph in kept, so this does not loop.
  if (flameGraph && flameGraph !== kept.flameGraph) setKept({ flameGraph, traceId });
  const root = flameGraph ?? kept.flameGraph;
  // While open the id comes from the props, afterwards from the kept copy. Opened with t1, it
  // stays t1 when both props become undefined. Without any trace id the root span's id stands in.
  const id = (flameGraph ? traceId : kept.traceId) ?? root?.spanId ?? 'run_history';

  // Showcase traces never get here, as the view is given no fork handler for them.
  async function fork(stepId: string) {
    // A second tap during a running fork is dropped, so one fork is asked for at a time.
    if (isForking) return;
    setForking(true);
    // Taken before the request, to be compared after it. If the user has changed workspace
    // meanwhile, the answer is dropped without a toast, a callback or a close.
    const bucket = workspaceCacheBucket();
    const forked = await forkWorkflowRun({ baseRunId: id, forkFromStepId: stepId });
    // Reset ahead of the early returns, so that a failed or dropped fork does not block the next
    // one.
    setForking(false);
    if (!stillCurrentWorkspace(bucket)) return;
    // The modal stays open here, and the user can try the step again.
    if (!forked.ok) return showToast(home.intentRetry, { type: 'warning' });
    showToast(forkSuccessToast, { type: 'success' });
    onForkSuccess?.(forked.value);
    onClose();
  }

  return (
    <AppCenterModal visible={visible && flameGraph != null} onClose={onClose} title={replayAction}>
      {root && (
        <View style={styles.body}>
          <AppPanelHeader
            title={replayAction}
            subtitle={`TraceID: ${id}`}
            closeLabel={common.close}
            onClose={onClose}
          />
          <TraceFlameGraphView
            rootNode={root}
            traceId={id}
            onForkStep={isShowcaseTrace(id) ? undefined : (stepId) => void fork(stepId)}
          />
        </View>
      )}
    </AppCenterModal>
  );
}

const styles = StyleSheet.create({ body: { gap: space.lg, padding: space.lg } });
