import { refineRequirement } from '@/kernel/assistant/prompts/refine/refine-requirement';
import {
  type CreationKind,
  InsufficientCreditsError,
  isJobLost,
} from '@/kernel/bff/creation/creation-job';
import { cancelCreationJob } from '@/kernel/bff/creation/jobs-api';
import type { LocaleCode } from '@/kernel/i18n/locale';
import type { Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { settledWorkspaceBucket, stillCurrentWorkspace } from '@/kernel/workspace/bucket';
import { type CreateJob, START_KINDS } from './create-job';
import { createJobs, fetchCreateJobDetail, readCreateJobs } from './job-list';
import { type JobNoteSource, writeCreateNote } from './job-note';
import { unheard } from './lost-answers';
import { findRunningJob } from './same-demand';
import { failed, sendWork } from './send-work';
import {
  type CreateOptions,
  findSentWish,
  isInWords,
  isOpen,
  noteSentWish,
  sentWorks,
  type Wish,
} from './sent-wishes';

export interface StartOptions extends CreateOptions {
  locale?: LocaleCode;
  signal?: AbortSignal;
  /** False: the user wants no note of it. */
  rememberNote?: boolean;
  noteSource?: JobNoteSource;
  /** At the press the user wanted it published once it is finished. Kept with the wish, should its answer get lost. */
  publish?: boolean;
}

const LONGEST_DEMAND = 8000;

/**
 * For callers who need no reason. Null when nothing was started. Missing credits are the one failure that it throws.
 * @public
 */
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
  {
    locale,
    signal,
    rememberNote = true,
    noteSource = 'today',
    publish,
    ...options
  }: StartOptions = {},
): Promise<Result<CreateJob>> {
  const bucket = await settledWorkspaceBucket();
  const isWanted = () => !signal?.aborted && stillCurrentWorkspace(bucket);
  const words = asText(demand, { max: LONGEST_DEMAND });
  if (!isWanted()) return failed('cancelled');
  if (!START_KINDS.includes(kind) || !words) return failed('refused');
  const wish: Wish = { kind, words, ...options };
  const note = rememberNote ? noteSource : undefined;
  const noted = (answer: Result<CreateJob>) => {
    if (answer.ok && note) void writeCreateNote(words, answer.value, note);
    return answer;
  };

  const last = await findSentWish(wish);
  if (last && isOpen(last)) {
    const answer = isWanted()
      ? await sendWork(wish, { ...last, publish }, bucket, signal, true)
      : failed('cancelled');
    if (!answer.ok || !isJobLost(answer.value)) return noted(answer);
    // It went wrong while nobody knew of it.
    await sentWorks.forget(last.key, bucket);
  }
  // Its job was found since, and this is the first press after it.
  if (last?.came && unheard.has(last.key)) {
    const job = await fetchCreateJobDetail(last.came);
    if (!isWanted()) return failed('cancelled');
    if (!job && !createJobs.get().isGone(last.came)) return failed('offline');
    unheard.delete(last.key);
    if (job && !isJobLost(job)) return noted({ ok: true, value: job });
  }

  // By what is there before, the list can tell what has come of the wish should its answer get lost.
  const reading = readCreateJobs();
  const refined = await refineRequirement(words, { scene: 'create', kind, locale }, signal);
  if (!createJobs.get().rows) await reading;
  const prompt = asText(refined.text, { max: LONGEST_DEMAND });
  if (!isWanted()) return failed('cancelled');
  if (!prompt) return failed('refused');
  const running = await findRunningJob(wish, prompt);
  if (!isWanted()) return failed('cancelled');
  if (running) return { ok: true, value: running };
  const before = createJobs
    .get()
    .rows?.filter((row) => isInWords(row, kind, [words, prompt]))
    .map(({ id }) => id);
  const sent = await noteSentWish(wish, { prompt, before, publish, note }, bucket);
  return isWanted() ? noted(await sendWork(wish, sent, bucket, signal)) : failed('cancelled');
}

/** Cancels a job whose user stopped the run or left while it was being started. */
export async function cancelCreateJob(id: string): Promise<void> {
  await cancelCreationJob(id);
}
