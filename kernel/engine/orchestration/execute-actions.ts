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
  /** The first job that was refused. */
  refusal: { branch: IntentBranch; reason?: BranchFailure } | null;
}

interface ExecuteOptions {
  /** The user wants notes. */
  noteOn?: boolean;
  /** What has begun of the same request before, and isn't begun again. What begins now is added. */
  begun?: string[];
  /** Jobs that have not begun are added. */
  missing?: string[];
  locale?: LocaleCode;
  signal?: AbortSignal;
}

type Status = StepReceipt['status'];

/** Carries out a run's actions one by one, and tells the platform how each went. */
export async function executeOrchActions(
  run: ServerRun,
  prompt: string,
  { noteOn = true, begun = [], missing = [], locale, signal }: ExecuteOptions = {},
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

  /** The platform plans each request anew, so a work is known by its kind and words. Two may have the same. */
  const earlier = [...begun];
  function hasBegunBefore(work: string): boolean {
    const at = earlier.indexOf(work);
    if (at >= 0) earlier.splice(at, 1);
    return at >= 0;
  }

  async function begin(branch: IntentBranch, text: string): Promise<Status> {
    const work = `${branch} ${text}`;
    if (hasBegunBefore(work)) {
      outcome.started = true;
      hasBegun = true;
      return 'success';
    }
    // Only the user's own request is noted. Questions that the plan sends to the assistant are not.
    const rememberNote = noteOn && (startsJob(branch) || text === prompt);
    const result = await runIntentBranch(branch, text, { locale, rememberNote, signal });
    if (result.ok) {
      begun.push(work);
      outcome.started = true;
      hasBegun = true;
      if (result.kind === 'media') outcome.job = result.job;
      return 'success';
    }
    if (startsJob(branch) && result.reason !== 'aborted') {
      outcome.refusal ??= { branch, reason: result.reason };
      missing.push(work);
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
    const work = `note ${text}`;
    if (!hasBegunBefore(work)) {
      if (!(await appendEngineNote(text))) return 'failed';
      begun.push(work);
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
