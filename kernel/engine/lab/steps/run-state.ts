import type { WorkflowEvent } from '@/kernel/bff/orch/workflow-events';

export type RunStatus = 'idle' | 'running' | 'completed' | 'failed' | 'paused';

export type StepStatus = 'pending' | 'running' | 'completed' | 'failed';

/** A run of the lab's steps, as far as it has come. */
export interface RunState {
  isStreaming: boolean;
  /** It has started and is not done. A run that was stopped or has failed keeps it. */
  currentStepId: string | null;
  completedStepIds: ReadonlySet<string>;
  /** From 0 to 100. It never goes down during a run. */
  progressPercent: number;
  status: RunStatus;
  /** In the order they came. */
  events: readonly WorkflowEvent[];
}

export const NO_RUN: RunState = {
  isStreaming: false,
  currentStepId: null,
  completedStepIds: new Set(),
  progressPercent: 0,
  status: 'idle',
  events: [],
};

export const FRESH_RUN: RunState = { ...NO_RUN, isStreaming: true, status: 'running' };

export function withEvent(state: RunState, event: WorkflowEvent): RunState {
  return {
    ...state,
    ...changeOf(state, event),
    progressPercent: Math.max(state.progressPercent, event.progressPercent ?? 0),
    events: [...state.events, event],
  };
}

function changeOf(
  { currentStepId, completedStepIds }: RunState,
  { type, stepId }: WorkflowEvent,
): Partial<RunState> {
  switch (type) {
    case 'workflow.started':
      return { status: 'running' };
    case 'step.started':
      return { currentStepId: stepId ?? null };
    case 'step.completed':
      return {
        currentStepId: currentStepId === stepId ? null : currentStepId,
        completedStepIds: stepId ? new Set([...completedStepIds, stepId]) : completedStepIds,
      };
    case 'workflow.completed':
      return { currentStepId: null, status: 'completed' };
    case 'workflow.failed':
      return { status: 'failed' };
    default:
      return {};
  }
}

/** Whether the run has said how it ended. */
export function hasEnded({ status }: RunState): boolean {
  return status === 'completed' || status === 'failed';
}

export function stepStatus(state: RunState, stepId: string): StepStatus {
  if (state.completedStepIds.has(stepId)) return 'completed';
  if (state.currentStepId !== stepId) return 'pending';
  if (state.status === 'failed') return 'failed';
  return state.isStreaming ? 'running' : 'pending';
}

/** The time between the step's start and end; null while it is not completed. */
export function stepDuration({ events }: RunState, stepId: string): number | null {
  const timeOf = (type: string) =>
    events.findLast((event) => event.type === type && event.stepId === stepId)?.timestamp;
  const start = timeOf('step.started');
  const end = timeOf('step.completed');
  return start !== undefined && end !== undefined && end >= start ? end - start : null;
}
