import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import {
  streamWorkflowEvents,
  type WorkflowEvent,
  type WorkflowRun,
} from '@/kernel/bff/orch/workflow-events';
import { createCell, type Source } from '@/kernel/signals/cell';
import { simulateRun } from './run-simulation';
import { saveLocalWorkflowSnapshot } from './run-snapshot';
import { FRESH_RUN, hasEnded, NO_RUN, type RunState, type RunStatus, withEvent } from './run-state';

interface RunRequest extends Partial<Omit<WorkflowRun, 'steps'>> {
  steps: readonly OrchStep[];
  /** Kept with the run, so that it can be taken up again. */
  goal?: string;
  kindId?: string | null;
}

export interface RunControls {
  /** Ends the run before it. Resolves once this one is over, to how it ended. */
  startStream(request: RunRequest): Promise<RunStatus>;
  /** What has come so far stays. */
  abortStream(): void;
  resetStream(): void;
}

interface RunStream extends RunControls {
  state: Source<RunState>;
}

/** Plays one run at a time: as the platform tells it, or on the device when the platform can't be heard. */
export function createRunStream(): RunStream {
  const state = createCell(NO_RUN);
  let current: AbortController | null = null;

  function stop(): void {
    current?.abort();
    current = null;
  }

  async function startStream({ goal = '', kindId = null, ...request }: RunRequest) {
    stop();
    const controller = new AbortController();
    current = controller;
    const { signal } = controller;
    const run = { runId: `run_${Date.now()}`, workflowId: 'wf_client_stream', ...request };
    state.set(FRESH_RUN);

    function onEvent(event: WorkflowEvent): void {
      const next = withEvent(state.get(), event);
      state.set(next);
      void saveLocalWorkflowSnapshot({
        runId: run.runId,
        goal,
        kindId,
        stepIds: run.steps.map(({ id }) => id),
        ...(next.currentStepId && { currentStepId: next.currentStepId }),
        completedStepIds: [...next.completedStepIds],
        progressPercent: next.progressPercent,
        status: next.status === 'idle' ? 'pending' : next.status,
        updatedAt: Date.now(),
      });
    }

    const wasHeard = await streamWorkflowEvents(run, { onEvent, signal });
    // If the connection breaks after the final event, the run has still ended.
    if (!wasHeard && !signal.aborted && !hasEnded(state.get())) {
      await simulateRun(run, onEvent, signal);
    }
    if (signal.aborted) return 'paused';
    state.set({ ...state.get(), isStreaming: false });
    return state.get().status;
  }

  return {
    state,
    startStream,
    abortStream() {
      stop();
      const { isStreaming } = state.get();
      if (isStreaming) state.set({ ...state.get(), isStreaming: false, status: 'paused' });
    },
    resetStream() {
      stop();
      state.reset();
    },
  };
}
