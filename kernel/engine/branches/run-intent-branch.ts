import { getImHost } from '@/kernel/assistant/host/im-host';
import { pluginIdForBranch } from '@/kernel/assistant/plugins/known-plugins';
import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { askCreateJob, type OrderedWork } from '@/kernel/creation/jobs/start-job';
import { paidOf } from '@/kernel/net/paid';
import type { Result } from '@/kernel/net/result';
import { leaveOutQuestion } from '@/kernel/today/notebook/notes/bookmark-turn';

/** "unheard": it was ordered, and no answer came. The work may be in the making. */
export type BranchFailure = 'invoke' | 'credits' | 'aborted' | 'unheard';

export type BranchOutcome =
  | { ok: true; kind: 'media'; job: OrderedWork }
  | { ok: true; kind: 'chat' }
  | { ok: false; reason?: BranchFailure };

interface BranchOptions {
  /** False when the request must not be noted automatically. */
  rememberNote?: boolean;
  /** Names the request that it is a part of. */
  request?: string;
  signal?: AbortSignal;
}

const JOB_KINDS: Partial<Record<IntentBranch, CreationKind>> = {
  music: 'music',
  visual: 'visual',
  video: 'video',
  coding: 'code',
};

/** Whether this kind of work starts a job. Jobs belong to accounts, so a guest has to sign in first. */
export function startsJob(branch: IntentBranch): boolean {
  return branch in JOB_KINDS;
}

/** Does what was asked for. Never fails. */
export async function runIntentBranch(
  branch: IntentBranch,
  text: string,
  { rememberNote = true, request, signal }: BranchOptions = {},
): Promise<BranchOutcome> {
  const prompt = text.trim();
  const failed = (reason?: BranchFailure): BranchOutcome => ({
    ok: false,
    reason: signal?.aborted ? 'aborted' : reason,
  });
  if (!prompt || signal?.aborted) return failed();
  // Nothing that costs begins before the platform has taken on the work.
  if (!(await isAccepted(branch)) || signal?.aborted) return failed('invoke');

  try {
    const kind = JOB_KINDS[branch];
    if (!kind) {
      if (!rememberNote) leaveOutQuestion(prompt);
      await getImHost().send(prompt);
      return signal?.aborted ? failed() : { ok: true, kind: 'chat' };
    }
    const note = { rememberNote, noteSource: 'home-engine' as const };
    const answer = await askCreateJob(kind, prompt, { signal, request, ...note });
    if (!answer.ok) return failed(reasonOf(answer));
    return signal?.aborted ? failed() : { ok: true, kind: 'media', job: answer.value };
  } catch {
    return failed();
  }
}

function reasonOf(answer: Result<OrderedWork>): BranchFailure | undefined {
  if (!answer.ok && answer.failure.status === 402) return 'credits';
  return paidOf(answer) === 'unknown' ? 'unheard' : undefined;
}

async function isAccepted(branch: IntentBranch): Promise<boolean> {
  const plugin = pluginIdForBranch(branch);
  if (!plugin) return false;
  try {
    return (await getImHost().invokePlugin(plugin)).ok;
  } catch {
    return false;
  }
}
