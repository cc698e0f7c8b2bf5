/*
 * Starts runs on the platform, reads its record of them, and reports steps and cancellations back.
 * Starting goes through `askAsUser` and yields the run id that the other calls need; those share
 * `askAboutRun`, which checks the id and builds the address. Failures don't reach callers as
 * errors: they become null, or false where the answer is yes or no.
 */
import { cutText } from '@/kernel/i18n/cut-text';
import { ask, askAsUser } from '@/kernel/net/ask';
import { flagOf, recordOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import type { OrchRun, StepReceipt } from './orch-model';
import { readOrchSteps } from './read-steps';

export const ORCH_RUNS_PATH = '/v1/orch/runs';

/** Runs are named by links too: dots alone would lead to another address. */
const RUN_ID = /^[\w:-][\w.:-]{0,127}$/;

/** As the platform has planned it; its actions are read as they are carried out. */
export type ServerRun = OrchRun<JsonRecord>;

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
): Promise<ServerRun | null> {
  // Trimmed before it is cut, so blanks don't use up the length, and a goal of nothing but blanks
  // is not sent.
  const wanted = cutText(goal.trim(), LONGEST_GOAL);
  if (!wanted || signal?.aborted) return null;
  const body = {
    goal: wanted,
    ...(kind && { kind }),
    ...(stepIds.length > 0 && { stepIds }),
  };
  return askAsUser({ path: ORCH_RUNS_PATH, body, signal }, readRun).then(valueOr(null));
}

/**
 * An action that is no record becomes an empty one instead of being dropped, so the others keep
 * their places in the list.
 */
function readRun(answer: unknown): ServerRun | null {
  const runId = textOf(answer, 'runId');
  const playbookId = textOf(answer, 'playbookId');
  const kind = textOf(answer, 'kind');
  const mode = textOf(answer, 'mode');
  if (!flagOf(answer, 'ok') || !isRecord(answer) || !Array.isArray(answer.actions)) return null;
  if (!runId || !playbookId || !kind || !mode) return null;
  return {
    runId,
    mode,
    kind,
    playbookId,
    fingerprint: textOf(answer, 'fingerprint') ?? '',
    steps: readOrchSteps(answer.steps),
    actions: answer.actions.map((action) => (isRecord(action) ? action : {})),
    compiled: flagOf(answer, 'compiled'),
  };
}

/** The platform's own record of a run, as it keeps it. @public */
export function getOrchRun(runId: string, signal?: AbortSignal): Promise<JsonRecord | null> {
  return askAboutRun(runId, '', { signal }, (answer) =>
    flagOf(answer, 'ok') ? recordOf(answer, 'run') : null,
  );
}

/** Whether the server took it. */
export async function reportOrchStepReceipt(
  runId: string,
  receipt: StepReceipt,
  signal?: AbortSignal,
): Promise<boolean> {
  // A receipt without a step id is not sent, and counts as not taken.
  return receipt.stepId ? tell(runId, 'steps', receipt, signal) : false;
}

export function cancelOrchRun(
  runId: string,
  reason?: string,
  signal?: AbortSignal,
): Promise<boolean> {
  // An empty reason gets the default as well, hence `||`.
  const why = reason || 'Canceled by user or host interruption';
  return tell(runId, 'cancel', { reason: why }, signal);
}

/**
 * The reader turns a missing `ok` into null, like a failed request, and both come out as false.
 */
async function tell(runId: string, what: string, body: object, signal?: AbortSignal) {
  const taken = await askAboutRun(
    runId,
    `/${what}`,
    { body, signal },
    (answer) => flagOf(answer, 'ok') || null,
  );
  return taken ?? false;
}

async function askAboutRun<T>(
  id: string,
  what: string,
  call: { body?: object; signal?: AbortSignal },
  read: (answer: unknown) => T | null,
): Promise<T | null> {
  const runId = asText(id, { pattern: RUN_ID });
  if (!runId) return null;
  // Encoding turns "a:b" into "a%3Ab". The suffix is added afterwards, or its slash would be
  // encoded too.
  const path = `${ORCH_RUNS_PATH}/${encodeURIComponent(runId)}${what}`;
  return ask({ path, ...call }, read).then(valueOr(null));
}
