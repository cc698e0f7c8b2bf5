import { listOf, numberOf, oneOf, textOf } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

const STATUSES = ['running', 'completed', 'failed', 'paused', 'pending'] as const;

/** The last run of the lab's steps, from which its goal, kind and order come back. */
export interface WorkflowSnapshot {
  runId: string;
  /** Empty when only a kind was chosen. */
  goal: string;
  kindId: string | null;
  stepIds: string[];
  currentStepId?: string;
  completedStepIds: string[];
  progressPercent: number;
  status: (typeof STATUSES)[number];
  /** In milliseconds. */
  updatedAt: number;
}

/** One for each workspace. */
export const lastWorkflow = createKeptRecord<WorkflowSnapshot | null>({
  prefix: 'orvanta.orch.last_workflow',
  empty: null,
  parse: parseSnapshot,
  merge: (account, guest) => guest ?? account,
});

/** Whether the device kept it. */
export async function saveLocalWorkflowSnapshot(snapshot: WorkflowSnapshot): Promise<boolean> {
  let kept = false;
  const onLanded = (landed: boolean) => {
    kept = landed;
  };
  await lastWorkflow.change(() => snapshot, { tellUser: false, onLanded });
  return kept;
}

/** For readers outside of views. @public */
export function loadLatestWorkflowSnapshot(): Promise<WorkflowSnapshot | null> {
  return lastWorkflow.load();
}

/** Whether the device let go of it. */
export async function clearLocalWorkflowSnapshot(): Promise<boolean> {
  return (await lastWorkflow.clearIn()).landing === 'kept';
}

function parseSnapshot(stored: unknown): WorkflowSnapshot | null {
  const runId = textOf(stored, 'runId');
  const stepIds = listOf(stored, 'stepIds', (id) => asText(id));
  if (!isRecord(stored) || !runId || !stepIds || typeof stored.goal !== 'string') return null;
  const currentStepId = textOf(stored, 'currentStepId');
  return {
    runId,
    goal: stored.goal,
    kindId: textOf(stored, 'kindId'),
    stepIds,
    ...(currentStepId && { currentStepId }),
    completedStepIds: listOf(stored, 'completedStepIds', (id) => asText(id)) ?? [],
    progressPercent: numberOf(stored, 'progressPercent') ?? 0,
    status: oneOf(stored, 'status', STATUSES) ?? 'pending',
    updatedAt: numberOf(stored, 'updatedAt') ?? Date.now(),
  };
}
