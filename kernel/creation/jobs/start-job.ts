import { refineRequirement } from '@/kernel/assistant/prompts/refine/refine-requirement';
import {
  type CreationKind,
  InsufficientCreditsError,
  isJobLost,
} from '@/kernel/bff/creation/creation-job';
import { cancelCreationJob, startCreation } from '@/kernel/bff/creation/jobs-api';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { paidOf } from '@/kernel/net/paid';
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

/**
 * Has the platform make something. Null when it was not started, or nobody waits for it any more. Throws
 * `InsufficientCreditsError` alone. Who asks again after an answer that got lost gets the same job, and pays once.
 */
export async function startCreateJob(
  kind: CreationKind,
  demand: string,
  { locale, signal, rememberNote = true, noteSource, ...options }: StartOptions = {},
): Promise<CreateJob | null> {
  const bucket = await settledWorkspaceBucket();
  const isWanted = () => !signal?.aborted && stillCurrentWorkspace(bucket);
  const words = asText(demand, { max: LONGEST_DEMAND });
  if (!START_KINDS.includes(kind) || !words || !isWanted()) return null;
  const wish: Wish = { kind, words, ...options };
  const noted = (job: CreateJob | null) => {
    if (job && rememberNote) void writeCreateNote(words, job, noteSource);
    return job;
  };

  const last = await findSentWish(wish);
  if (last && !last.jobId) {
    const job = isWanted() ? await send(wish, last, bucket, signal) : null;
    if (!job || !isJobLost(job)) return noted(job);
    // The job had failed, and the answer that said so was lost.
    await forgetWish(last);
  }

  const refined = await refineRequirement(words, { scene: 'create', kind, locale }, signal);
  const prompt = asText(refined.text, { max: LONGEST_DEMAND });
  if (!prompt || !isWanted()) return null;
  const running = await findRunningJob(wish, prompt);
  if (running || !isWanted()) return isWanted() ? running : null;
  const sent = await noteSentWish(wish, prompt);
  return isWanted() ? noted(await send(wish, sent, bucket, signal)) : null;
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
): Promise<CreateJob | null> {
  const { key, prompt, modelId } = sent;
  const turn = Symbol(key);
  waiting.set(key, turn);
  const ask = () => startCreation({ ...options, kind, prompt, modelId, idempotencyKey: key });
  let answer = await ask();
  // The answer may have been lost after the server started the job. The same key then gives that job, not a second one.
  if (paidOf(answer) === 'unknown' && !signal?.aborted && stillCurrentWorkspace(bucket)) {
    answer = await ask();
  }
  // Another account could not cancel it. Its owner finds it in the list.
  if (!stillCurrentWorkspace(bucket)) return null;
  void walletStore.hydrateCompute(true);

  if (!answer.ok) {
    if (paidOf(answer) === 'refused') await forgetWish(sent);
    // The job may have been started all the same: then the list has it.
    else void readCreateJobs({ force: true });
    if (answer.failure.status === 402 && !signal?.aborted) throw new InsufficientCreditsError();
    return null;
  }

  const { jobId } = answer.value;
  void answerWish(sent, jobId).then((isNews) => {
    if (isNews) void noteJobPrice(kind, words);
  });
  if (signal?.aborted) {
    if (waiting.get(key) !== turn) return null;
    void forgetWish(sent);
    await cancelCreateJob(jobId);
    return null;
  }
  return addStartedJob(
    answer.value,
    (row) =>
      row.status === 'failed' && row.kind === kind && [words, prompt].includes(row.prompt ?? ''),
  );
}
