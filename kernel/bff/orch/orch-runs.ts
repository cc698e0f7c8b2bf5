import { ask } from '@/kernel/net/ask';
import { flagOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';

export const ORCH_RUNS_PATH = '/v1/orch/runs';

/** How one step of a run went on this device. */
export interface StepReceipt {
  stepId: string;
  status: 'success' | 'failed';
  error?: string;
  /** In milliseconds. */
  timestamp: number;
}

/** Runs are named by links too: dots alone would lead to another address. */
const RUN_ID = /^[\w:-][\w.:-]{0,127}$/;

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
