import { cutText } from '@/kernel/i18n/cut-text';
import { ask, askAsUser } from '@/kernel/net/ask';
import { flagOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';

export const ORCH_RUNS_PATH = '/v1/orch/runs';

/** How one step of a run went on this device. */
export interface StepReceipt {
  stepId: string;
  status: 'success' | 'failed' | 'skipped';
  durationMs?: number;
  error?: string;
  /** In milliseconds. */
  timestamp: number;
}

/** Runs are named by links too: dots alone would lead to another address. */
const RUN_ID = /^[\w:-][\w.:-]{0,127}$/;

export interface OrchStep {
  id: string;
  kind: string;
  title: string;
  port?: string;
}

/** A goal as the platform has planned it, for this device to carry out. */
export interface OrchRun {
  runId: string;
  kind: string;
  steps: OrchStep[];
  /** In their order, each as it was sent. */
  actions: JsonRecord[];
}

interface RunWish {
  kind?: string;
  stepIds?: readonly string[];
  signal?: AbortSignal;
}

const LONGEST_GOAL = 800;

/** Null when the platform plans nothing for it. */
export async function runOrchLive(
  goal: string,
  { kind, stepIds = [], signal }: RunWish = {},
): Promise<OrchRun | null> {
  const wanted = cutText(goal.trim(), LONGEST_GOAL);
  if (!wanted || signal?.aborted) return null;
  const body = {
    goal: wanted,
    ...(kind && { kind }),
    ...(stepIds.length > 0 && { stepIds }),
  };
  return askAsUser({ path: ORCH_RUNS_PATH, body, signal }, readRun).then(valueOr(null));
}

function readRun(answer: unknown): OrchRun | null {
  const runId = textOf(answer, 'runId');
  const kind = textOf(answer, 'kind');
  if (!flagOf(answer, 'ok') || !isRecord(answer) || !runId || !kind) return null;
  if (!textOf(answer, 'playbookId') || !textOf(answer, 'mode')) return null;
  if (!Array.isArray(answer.actions)) return null;
  const actions = answer.actions.map((action) => (isRecord(action) ? action : {}));
  const steps = Array.isArray(answer.steps)
    ? answer.steps.flatMap((step) => readStep(step) ?? [])
    : [];
  return { runId, kind, steps, actions };
}

function readStep(step: unknown): OrchStep | null {
  const id = textOf(step, 'id');
  const kind = textOf(step, 'kind');
  const title = textOf(step, 'title');
  if (!id || !kind || !title) return null;
  const port = textOf(step, 'port');
  return { id, kind, title, ...(port && { port }) };
}

/** Whether the server took it. */
export async function reportOrchStepReceipt(
  runId: string,
  receipt: StepReceipt,
  signal?: AbortSignal,
): Promise<boolean> {
  return receipt.stepId ? tell(runId, 'steps', receipt, signal) : false;
}

export function cancelOrchRun(
  runId: string,
  reason?: string,
  signal?: AbortSignal,
): Promise<boolean> {
  const why = reason || 'Canceled by user or host interruption';
  return tell(runId, 'cancel', { reason: why }, signal);
}

async function tell(id: string, what: string, body: object, signal?: AbortSignal) {
  const runId = asText(id, { pattern: RUN_ID });
  if (!runId) return false;
  const path = `${ORCH_RUNS_PATH}/${encodeURIComponent(runId)}/${what}`;
  return ask({ path, body, signal }, (answer) => flagOf(answer, 'ok') || null).then(valueOr(false));
}
