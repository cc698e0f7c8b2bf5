import type { WorkflowEvent, WorkflowRun } from '@/kernel/bff/orch/workflow-events';

const STEP_MS = 150;

/** Plays a run on the device: each step starts, takes its time and is done. Ends when the signal fires. */
export async function simulateRun(
  { workflowId, runId, steps, simulateDelayMs = STEP_MS }: WorkflowRun,
  onEvent: (event: WorkflowEvent) => void,
  signal: AbortSignal,
): Promise<void> {
  const tell = (type: string, share: number, more?: Pick<WorkflowEvent, 'stepId' | 'data'>) => {
    const progressPercent = Math.round(share * 100);
    onEvent({ type, workflowId, runId, timestamp: Date.now(), progressPercent, ...more });
  };
  tell('workflow.started', 0);
  for (const [at, { id: stepId, title, kind }] of steps.entries()) {
    tell('step.started', at / steps.length, { stepId });
    await new Promise((resolve) => setTimeout(resolve, simulateDelayMs));
    if (signal.aborted) return;
    tell('step.completed', (at + 1) / steps.length, { stepId, data: { title, kind } });
  }
  tell('workflow.completed', 1);
}
