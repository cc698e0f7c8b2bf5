import { refineRequirement } from '@/kernel/assistant/prompts/refine/refine-requirement';
import {
  type CreationKind,
  InsufficientCreditsError,
  isJobLost,
} from '@/kernel/bff/creation/creation-job';
import { cancelCreationJob, startCreation } from '@/kernel/bff/creation/jobs-api';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { askOnceMore } from '@/kernel/net/ask-for-sure';
import { paidOf } from '@/kernel/net/paid';
import type { FailureReason, Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { type CreateJob, START_KINDS } from './create-job';
import { addStartedJob, readCreateJobs } from './job-list';
import { type JobNoteSource, writeCreateNote } from './job-note';
import { noteJobPrice } from './job-price';
import { findRunningJob } from './same-demand';
import {
  answerWish,
  type CreateOptions,
  findSentWish,
  forgetWish,
  noteSentWish,
  type SentWish,
  type Wish,
} from './sent-wishes';

export interface StartOptions extends CreateOptions {
  locale?: LocaleCode;
  signal?: AbortSignal;
  /** False: the user wants no note of it. */
  rememberNote?: boolean;
  noteSource?: JobNoteSource;
}

const LONGEST_DEMAND = 8000;

/** Null when nothing was started. Missing credits are the one failure that it throws. */
export async function startCreateJob(
  ...wish: Parameters<typeof askCreateJob>
): Promise<CreateJob | null> {
  const answer = await askCreateJob(...wish);
  if (!answer.ok && answer.failure.status === 402) throw new InsufficientCreditsError();
  return answer.ok ? answer.value : null;
}

/**
 * Has the platform make something. "cancelled" when nobody waits for it any more: the user has stopped it, or another
 * one is there. Who asks again after an answer that got lost gets the same job, and pays once.
 */
export async function askCreateJob(
  kind: CreationKind,
  demand: string,
  { locale, signal, rememberNote = true, noteSource, ...options }: StartOptions = {},
): Promise<Result<CreateJob>> {
  const bucket = await settledWorkspaceBucket();
  const isWanted = () => !signal?.aborted && stillCurrentWorkspace(bucket);
  const words = asText(demand, { max: LONGEST_DEMAND });
  if (!isWanted()) return failed('cancelled');
  if (!START_KINDS.includes(kind) || !words) return failed('refused');
  const wish: Wish = { kind, words, ...options };
  const noted = (answer: Result<CreateJob>) => {
    if (answer.ok && rememberNote) void writeCreateNote(words, answer.value, noteSource);
    return answer;
  };

  const last = await findSentWish(wish);
  if (last && !last.jobId) {
    const answer = isWanted() ? await send(wish, last, bucket, signal) : failed('cancelled');
    if (!answer.ok || !isJobLost(answer.value)) return noted(answer);
    // It went wrong while nobody knew of it.
    await forgetWish(last);
  }

  const refined = await refineRequirement(words, { scene: 'create', kind, locale }, signal);
  const prompt = asText(refined.text, { max: LONGEST_DEMAND });
  if (!isWanted()) return failed('cancelled');
  if (!prompt) return failed('refused');
  const running = await findRunningJob(wish, prompt);
  if (!isWanted()) return failed('cancelled');
  if (running) return { ok: true, value: running };
  const sent = await noteSentWish(wish, prompt);
  return isWanted() ? noted(await send(wish, sent, bucket, signal)) : failed('cancelled');
}

/** Without an answer of the server. */
function failed(reason: FailureReason): Result<CreateJob> {
  return { ok: false, failure: { reason, status: 0, error: 'http' } };
}

/** Cancels a job whose user stopped the run or left while it was being started. */
export async function cancelCreateJob(id: string): Promise<void> {
  await cancelCreationJob(id);
}

/** The latest request for each key. The user may stop, and ask for the same again before the first answer has come. */
const waiting = new Map<string, symbol>();

async function send(
  { kind, words, ...options }: Wish,
  sent: SentWish,
  bucket: WorkspaceBucket,
  signal: AbortSignal | undefined,
): Promise<Result<CreateJob>> {
  const { key, prompt, modelId } = sent;
  const turn = Symbol(key);
  waiting.set(key, turn);
  // When only the answer got lost the server has the job, and tells of it to whoever comes with the same key.
  const answer = await askOnceMore(
    () => startCreation({ ...options, kind, prompt, modelId, idempotencyKey: key }),
    (first) => paidOf(first) === 'unknown' && !signal?.aborted,
  );
  // Another account could not cancel it. Its owner finds it in the list.
  if (!stillCurrentWorkspace(bucket)) return failed('cancelled');
  void walletStore.hydrateCompute(true);

  if (!answer.ok) {
    if (paidOf(answer) === 'refused') await forgetWish(sent);
    // The job may have been started all the same: then the list has it.
    else void readCreateJobs({ force: true });
    return signal?.aborted || !stillCurrentWorkspace(bucket) ? failed('cancelled') : answer;
  }

  const { jobId } = answer.value;
  void answerWish(sent, jobId).then((isNews) => {
    if (isNews) void noteJobPrice(kind, words);
  });
  if (signal?.aborted) {
    if (waiting.get(key) !== turn) return failed('cancelled');
    void forgetWish(sent);
    await cancelCreateJob(jobId);
    return failed('cancelled');
  }
  const job = addStartedJob(
    answer.value,
    (row) =>
      row.status === 'failed' && row.kind === kind && [words, prompt].includes(row.prompt ?? ''),
  );
  return { ok: true, value: job };
}
