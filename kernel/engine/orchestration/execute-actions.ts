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
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textOf } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

export interface OrchOutcome {
  /** Something began. */
  started: boolean;
  openedApp: boolean;
  /** Steps wait for the user. */
  needsConfirm: boolean;
  confirmPrompts: string[];
  job: CreateJob | null;
  /** The first job that was refused. */
  refusal: { branch: IntentBranch; reason?: BranchFailure } | null;
}

interface ExecuteOptions {
  locale?: LocaleCode;
  signal?: AbortSignal;
}

type Status = StepReceipt['status'];

/** Carries out a run's actions one by one, and tells the platform how each went. */
export async function executeOrchActions(
  run: ServerRun,
  prompt: string,
  { locale, signal }: ExecuteOptions = {},
): Promise<OrchOutcome> {
  const outcome: OrchOutcome = {
    started: false,
    openedApp: false,
    needsConfirm: false,
    confirmPrompts: [],
    job: null,
    refusal: null,
  };

  async function begin(branch: IntentBranch, text: string): Promise<Status> {
    const result = await runIntentBranch(branch, text, { locale, signal });
    if (result.ok) {
      outcome.started = true;
      if (result.kind === 'media') outcome.job = result.job;
      return 'success';
    }
    if (startsJob(branch) && result.reason !== 'aborted') {
      outcome.refusal ??= { branch, reason: result.reason };
    }
    return 'failed';
  }

  async function open(action: JsonRecord, text: string): Promise<Status> {
    const appId = textOf(action, 'appId');
    // Without a name it is an app that has yet to be made.
    if (!appId && (await begin('coding', text)) === 'success') return 'success';
    if (signal?.aborted || outcome.refusal) return 'failed';
    const ghostScript = isRecord(action.script) ? action.script : undefined;
    const opened = await (appId
      ? openApp(appId, text, undefined, { ghostScript })
      : openFeaturedApp());
    outcome.openedApp ||= opened;
    outcome.started ||= opened;
    return opened ? 'success' : 'failed';
  }

  /** Null for an action that this app doesn't know. */
  function act(action: JsonRecord): Promise<Status> | Status | null {
    const text = textOf(action, 'prompt') ?? prompt;
    switch (action.type) {
      case 'memory.write':
        // Nothing is kept while the user wants no notes.
        return 'success';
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
      case 'im.send':
        return begin(branchOfRun(run.kind), text);
      case 'open.lumekit':
        return open(action, text);
      case 'invoke':
        return /rag|search|analysis/.test(textOf(action, 'capability') ?? '')
          ? begin('analysis', textOf(action.input, 'query') ?? prompt)
          : 'skipped';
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
  if (isMedia && !outcome.started && !outcome.refusal) await begin(branchOfRun(run.kind), prompt);
  return outcome;
}

function branchOfRun(kind: string): IntentBranch {
  if (kind === 'research') return 'analysis';
  if (kind === 'app') return 'coding';
  return INTENT_BRANCHES.find((branch) => branch === kind) ?? 'writing';
}
