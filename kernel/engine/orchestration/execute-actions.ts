import { openApp, openFeaturedApp } from '@/kernel/apps/open-app';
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
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textOf } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

export interface OrchOutcome {
  /** Something began. */
  started: boolean;
  /** A note was written. */
  noted: boolean;
  openedApp: boolean;
  /** Steps wait for the user. */
  needsConfirm: boolean;
  confirmPrompts: string[];
  job: CreateJob | null;
  /** A job that was refused. Where there is none, one whose answer got lost. */
  refusal: { branch: IntentBranch; reason?: BranchFailure } | null;
}

interface ExecuteOptions {
  /** The user wants notes. */
  noteOn?: boolean;
  /** Names the request. Its works that are there already aren't ordered again. */
  request?: string;
  /** The questions and notes of the same request that have begun, and don't again. What begins now is added. */
  begun?: Set<string>;
  locale?: LocaleCode;
  signal?: AbortSignal;
}

type Status = StepReceipt['status'];

/** Carries out a run's actions one by one, and tells the platform how each went. */
export async function executeOrchActions(
  run: ServerRun,
  prompt: string,
  { noteOn = true, request, begun = new Set(), locale, signal }: ExecuteOptions = {},
): Promise<OrchOutcome> {
  const outcome: OrchOutcome = {
    started: false,
    noted: false,
    openedApp: false,
    needsConfirm: false,
    confirmPrompts: [],
    job: null,
    refusal: null,
  };

  /** Whether anything other than a note was started. */
  let hasBegun = false;

  async function begin(branch: IntentBranch, text: string): Promise<Status> {
    const step = `${branch} ${text}`;
    const isJob = startsJob(branch);
    if (begun.has(step)) {
      outcome.started = true;
      hasBegun = true;
      return 'success';
    }
    // Only the user's own request is noted. Questions that the plan sends to the assistant are not.
    const rememberNote = noteOn && (isJob || text === prompt);
    const result = await runIntentBranch(branch, text, { locale, rememberNote, request, signal });
    if (result.ok) {
      if (!isJob) begun.add(step);
      outcome.started = true;
      hasBegun = true;
      if (result.kind === 'media') outcome.job = result.job;
      return 'success';
    }
    const isKnown = outcome.refusal && outcome.refusal.reason !== 'unheard';
    if (isJob && result.reason !== 'aborted' && !isKnown) {
      outcome.refusal = { branch, reason: result.reason };
    }
    return 'failed';
  }

  /** Whether the plan has an action of its own for this work. Then a vaguer action must not make it a second time. */
  const isPlanned = (branch: IntentBranch) =>
    run.actions.some(({ type, kind }) => type === 'create.job' && kind === branch);

  async function open(action: JsonRecord, text: string): Promise<Status> {
    const appId = textOf(action, 'appId');
    // Without an id, the app doesn't exist yet and has to be made first.
    if (!appId && isPlanned('coding')) return 'skipped';
    if (!appId && (await begin('coding', text)) === 'success') return 'success';
    if (signal?.aborted || outcome.refusal) return 'failed';
    const ghostScript = isRecord(action.script) ? action.script : undefined;
    const opened = await (appId
      ? openApp(appId, text, undefined, { ghostScript })
      : openFeaturedApp());
    outcome.openedApp ||= opened;
    outcome.started ||= opened;
    hasBegun ||= opened;
    return opened ? 'success' : 'failed';
  }

  async function note(text: string): Promise<Status> {
    if (!noteOn) return 'success';
    const step = `note ${text}`;
    if (!begun.has(step)) {
      if (!(await appendEngineNote(text))) return 'failed';
      begun.add(step);
    }
    outcome.noted = true;
    outcome.started = true;
    return 'success';
  }

  function invoke(action: JsonRecord): Promise<Status> | Status {
    const capability = textOf(action, 'capability') ?? '';
    if (/rag|search|analysis/.test(capability)) {
      return begin('analysis', textOf(action.input, 'query') ?? prompt);
    }
    return capability.includes('memory')
      ? note(textOf(action.input, 'prompt') ?? prompt)
      : 'skipped';
  }

  /** Null for an action that this app doesn't know. */
  function act(action: JsonRecord): Promise<Status> | Status | null {
    const text = textOf(action, 'prompt') ?? prompt;
    switch (action.type) {
      case 'memory.write':
        return note(text);
      case 'confirm.human': {
        const question = textOf(action, 'prompt');
        outcome.needsConfirm = true;
        if (question) outcome.confirmPrompts.push(question);
        return 'success';
      }
      case 'create.job': {
        const branch = INTENT_BRANCHES.find((name) => name === action.kind);
        return branch ? begin(branch, text) : 'failed';
      }
      case 'im.send': {
        const branch = branchOfRun(run.kind);
        return isPlanned(branch) ? 'skipped' : begin(branch, text);
      }
      case 'open.lumekit':
        return open(action, text);
      case 'invoke':
        return invoke(action);
      default:
        return null;
    }
  }

  for (const [at, action] of run.actions.entries()) {
    if (signal?.aborted) break;
    const begunAt = Date.now();
    const status = await act(action);
    if (status === null) continue;
    const stepId = run.steps[at]?.id ?? `step_${at}`;
    const timestamp = Date.now();
    const durationMs = Math.max(0, timestamp - begunAt);
    void reportOrchStepReceipt(run.runId, { stepId, status, durationMs, timestamp }, signal);
  }
  if (signal?.aborted) {
    void cancelOrchRun(run.runId, 'Aborted by user action');
    return outcome;
  }
  const isMedia = ['music', 'visual', 'video'].includes(run.kind);
  if (isMedia && !hasBegun && !outcome.refusal) await begin(branchOfRun(run.kind), prompt);
  return outcome;
}

function branchOfRun(kind: string): IntentBranch {
  if (kind === 'research') return 'analysis';
  if (kind === 'app') return 'coding';
  return INTENT_BRANCHES.find((branch) => branch === kind) ?? 'writing';
}
