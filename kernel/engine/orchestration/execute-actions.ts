import { openApp } from '@/kernel/apps/open-app';
import { INTENT_BRANCHES, type IntentBranch } from '@/kernel/bff/intent/intent-branch';
import type { StepReceipt } from '@/kernel/bff/orch/orch-model';
import { cancelOrchRun, reportOrchStepReceipt, type ServerRun } from '@/kernel/bff/orch/orch-runs';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import {
  type BranchFailure,
  runIntentBranch,
  startsJob,
} from '@/kernel/engine/branches/run-intent-branch';
import { appendEngineNote } from '@/kernel/engine/draft/engine-note';
import { textOf } from '@/kernel/net/fields';
import { createRequestId } from '@/kernel/net/request-ids';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';

export type OrchOutcome = Awaited<ReturnType<typeof executeOrchActions>>;

export interface ExecuteOptions {
  /** The user wants notes. */
  noteOn?: boolean;
  /** Names the request. What has begun of it doesn't begin again when it is sent anew. */
  request?: string;
  signal?: AbortSignal;
}

type Status = StepReceipt['status'];

/** The questions and notes that have begun, each behind the name of its request. Works are known by their orders. */
const begun = new Set<string>();

/** Carries out a run's actions one by one, and tells the platform how each went. */
export async function executeOrchActions(
  run: ServerRun,
  prompt: string,
  { noteOn = true, request = createRequestId(), signal }: ExecuteOptions = {},
) {
  const bucket = workspaceCacheBucket();
  /** By the user, or since the account has left. */
  const isStopped = () => signal?.aborted || !stillSameHand(bucket);
  const did = new Set<'note' | 'branch' | 'app'>();
  const jobs: CreateJob[] = [];
  const refusals: { reason?: BranchFailure }[] = [];
  const questions: (string | null)[] = [];

  async function begin(branch: IntentBranch, text: string): Promise<Status> {
    const step = `${request} ${branch} ${text}`;
    if (!begun.has(step)) {
      const isJob = startsJob(branch);
      // Only the user's own request is noted. Questions that the plan sends to the assistant are not.
      const rememberNote = noteOn && (isJob || text === prompt);
      const result = await runIntentBranch(branch, text, { rememberNote, request, signal });
      if (!result.ok) {
        if (isJob && result.reason !== 'aborted') refusals.push(result);
        return 'failed';
      }
      if (result.kind === 'media') jobs.push(result.job);
      else begun.add(step);
    }
    did.add('branch');
    return 'success';
  }

  /** For an action that only hints at a work: one of its own makes it, if the plan has that. */
  function beginUnplanned(branch: IntentBranch, text: string): Promise<Status> | Status {
    const isPlanned = run.actions.some(
      ({ type, kind }) => type === 'create.job' && kind === branch,
    );
    return isPlanned ? 'skipped' : begin(branch, text);
  }

  async function note(text: string): Promise<Status> {
    if (!noteOn) return 'success';
    const step = `${request} note ${text}`;
    if (!begun.has(step) && !(await appendEngineNote(text))) return 'failed';
    begun.add(step);
    did.add('note');
    return 'success';
  }

  async function open(appId: string, title: string, script: unknown): Promise<Status> {
    // It would take the user away from what was refused.
    if (refusals.length > 0) return 'failed';
    const ghostScript = isRecord(script) ? script : undefined;
    if (!(await openApp(appId, title, undefined, { ghostScript }))) return 'failed';
    did.add('app');
    return 'success';
  }

  /** Null for an action that this app doesn't know. */
  function act(action: JsonRecord): Promise<Status> | Status | null {
    const text = textOf(action, 'prompt') ?? prompt;
    switch (action.type) {
      case 'memory.write':
        return note(text);
      case 'confirm.human':
        questions.push(textOf(action, 'prompt'));
        return 'success';
      case 'create.job': {
        const branch = INTENT_BRANCHES.find((name) => name === action.kind);
        return branch ? begin(branch, text) : 'failed';
      }
      case 'im.send':
        return beginUnplanned(branchOfRun(run.kind), text);
      case 'open.lumekit': {
        const appId = textOf(action, 'appId');
        // Without an id, the app doesn't exist yet and has to be made first.
        return appId ? open(appId, text, action.script) : beginUnplanned('coding', text);
      }
      case 'invoke': {
        const capability = textOf(action, 'capability') ?? '';
        if (/rag|search|analysis/.test(capability)) {
          return begin('analysis', textOf(action.input, 'query') ?? prompt);
        }
        const isNote = capability.includes('memory');
        return isNote ? note(textOf(action.input, 'prompt') ?? prompt) : 'skipped';
      }
      default:
        return null;
    }
  }

  for (const [at, action] of run.actions.entries()) {
    if (isStopped()) break;
    const begunAt = Date.now();
    const status = await act(action);
    if (status === null) continue;
    const stepId = run.steps[at]?.id ?? `step_${at}`;
    const timestamp = Date.now();
    const durationMs = Math.max(0, timestamp - begunAt);
    void reportOrchStepReceipt(run.runId, { stepId, status, durationMs, timestamp }, signal);
  }
  const isMedia = ['music', 'visual', 'video'].includes(run.kind);
  const isIdle = !did.has('branch') && !did.has('app') && refusals.length === 0;
  if (isStopped()) void cancelOrchRun(run.runId, 'Aborted by user action');
  else if (isMedia && isIdle) await begin(branchOfRun(run.kind), prompt);
  return {
    /** Something began. */
    started: did.size > 0,
    /** A note was written. */
    noted: did.has('note'),
    openedApp: did.has('app'),
    /** Steps wait for the user. */
    needsConfirm: questions.length > 0,
    confirmPrompts: questions.filter((question) => question !== null),
    job: jobs.at(-1) ?? null,
    /** Why a work was refused. Where none was, that the answer to one got lost. */
    refusal: refusals.find(({ reason }) => reason !== 'unheard') ?? refusals[0] ?? null,
  };
}

function branchOfRun(kind: string): IntentBranch {
  if (kind === 'research') return 'analysis';
  if (kind === 'app') return 'coding';
  return INTENT_BRANCHES.find((branch) => branch === kind) ?? 'writing';
}
