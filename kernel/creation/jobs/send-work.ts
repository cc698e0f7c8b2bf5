import { startCreation } from '@/kernel/bff/creation/jobs-api';
import { askOnceMore } from '@/kernel/net/ask-for-sure';
import { paidOf } from '@/kernel/net/paid';
import type { FailureReason, Result } from '@/kernel/net/result';
import { isRefused } from '@/kernel/wallet/sent-book';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, type WorkspaceBucket } from '@/kernel/workspace/bucket';
import { type CreateJob, toCreateJob } from './create-job';
import { addStartedJob } from './job-list';
import { noteJobPrice } from './job-price';
import { awaitLostAnswers, callOff, lookForLostJob, underWay, unheard } from './lost-answers';
import { isInWords, type SentWork, sentWorks, type Wish } from './sent-wishes';

/** Without an answer of the server. */
export function failed(reason: FailureReason): Result<CreateJob> {
  return { ok: false, failure: { reason, status: 0, error: 'http' } };
}

/** Sends a wish that stands in the book, and sees to what comes of it, also if the user stops it meanwhile. */
export async function sendWork(
  wish: Wish,
  sent: SentWork,
  bucket: WorkspaceBucket,
  signal: AbortSignal | undefined,
  isAgain = false,
): Promise<Result<CreateJob>> {
  const { key } = sent;
  const turn = Symbol(key);
  underWay.set(key, turn);
  const isLatest = () => underWay.get(key) === turn;
  // Stored at once: the app may end before the answer comes.
  const stop = () => void (isLatest() && sentWorks.amend(key, { isStopped: true }, bucket));
  signal?.addEventListener('abort', stop);
  const { publish } = sent;
  const again = { publish, isStopped: false, againAt: Date.now() };
  if (isAgain) await sentWorks.amend(key, again, bucket);
  const answer = await order(wish, sent, { bucket, signal, isAgain });
  signal?.removeEventListener('abort', stop);
  if (signal?.aborted && isLatest() && answer.ok) await callOff(sent, answer.value.id, bucket);
  if (isLatest()) underWay.delete(key);
  if (!answer.ok && paidOf(answer) === 'unknown') {
    if (!signal?.aborted) unheard.add(key);
    void awaitLostAnswers();
  } else {
    unheard.delete(key);
  }
  return signal?.aborted ? failed('cancelled') : answer;
}

interface Ordering {
  bucket: WorkspaceBucket;
  signal: AbortSignal | undefined;
  isAgain: boolean;
}

/** The job that has come of it, though the answer may have got lost. */
async function order(
  { kind, words, ...options }: Wish,
  sent: SentWork,
  { bucket, signal, isAgain }: Ordering,
): Promise<Result<CreateJob>> {
  const { key, prompt, modelId } = sent;
  async function accept(job: CreateJob): Promise<Result<CreateJob>> {
    const isNews = await sentWorks.amend(key, { came: job.id }, bucket);
    if (isNews) void noteJobPrice(kind, words);
    return { ok: true, value: job };
  }

  // The server doesn't know a key for ever, and would make another job then.
  const there = isAgain ? await lookForLostJob(sent) : null;
  if (signal?.aborted || !stillCurrentWorkspace(bucket)) return failed('cancelled');
  if (there) return accept(there);
  // When only the answer got lost the server has the job, and tells of it to whoever comes with the same key. What was
  // stopped isn't sent again: if it had not arrived, it would be made now.
  const answer = await askOnceMore(
    () => startCreation({ ...options, kind, prompt, modelId, idempotencyKey: key }),
    (first) => paidOf(first) === 'unknown' && !signal?.aborted,
  );
  // Another account could not cancel it. Its owner finds it in the list.
  if (!stillCurrentWorkspace(bucket)) return failed('cancelled');
  void walletStore.hydrateCompute(true);
  if (answer.ok) {
    const isSame = (row: CreateJob) => isInWords(row, kind, [words, prompt]);
    // What is cancelled next is not to be found by whoever asks for the same again.
    if (signal?.aborted) return accept(toCreateJob(answer.value));
    return accept(addStartedJob(answer.value, (row) => row.status === 'failed' && isSame(row)));
  }
  if (paidOf(answer) === 'refused') {
    if (isRefused(answer)) await sentWorks.forget(key, bucket);
    return answer;
  }
  const job = await lookForLostJob(sent);
  if (!stillCurrentWorkspace(bucket)) return failed('cancelled');
  return job ? accept(job) : answer;
}
