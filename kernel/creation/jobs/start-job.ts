import { refineRequirement } from '@/kernel/assistant/prompts/refine/refine-requirement';
import { askServerTime } from '@/kernel/bff/bootstrap';
import {
  type CreationKind,
  InsufficientCreditsError,
  isJobInFlight,
  isJobLost,
} from '@/kernel/bff/creation/creation-job';
import { startCreation } from '@/kernel/bff/creation/jobs-api';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { isTurnedDown, paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import type { FailureReason, Result } from '@/kernel/net/result';
import { type Moment, momentNow, msSinceMoment } from '@/kernel/net/server-clock';
import { asText } from '@/kernel/net/values';
import { isMade, isNewTo, isOpen } from '@/kernel/wallet/order-life';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  settledWorkspaceBucket,
  stillSameHand,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { type CreateJob, START_KINDS, toCreateJob } from './create-job';
import { addStartedJob, createJobs, fetchCreateJobDetail, readCreateJobs } from './job-list';
import type { JobNoteSource } from './job-note';
import { awaited, callOff, endOrder, hearOfWork, lookAfterWorks, stopOrder } from './settle-works';
import {
  type CreateOptions,
  isInWords,
  nameOfWish,
  type Wish,
  type WorkOrder,
  wordsOf,
  workOrders,
} from './work-orders';

export interface StartOptions extends CreateOptions {
  locale?: LocaleCode;
  signal?: AbortSignal;
  /** False: the user wants no note of it. */
  rememberNote?: boolean;
  noteSource?: JobNoteSource;
  /** Whether the user of the Create tab wanted it published, at the press. */
  publish?: boolean;
  /** Names the request of which it is one work. Sent again, the request doesn't make again what is there already. */
  request?: string;
}

/** A work that was taken on. */
export interface OrderedWork extends CreateJob {
  /** Its order, by which it can be stopped. */
  orderKey: string;
  /** By an earlier press. Nothing was ordered now. */
  isEarlier?: boolean;
}

type Answer = Result<OrderedWork>;

interface Press extends Pick<StartOptions, 'locale' | 'signal'> {
  wish: Wish;
  name: string;
  bucket: WorkspaceBucket;
  asked: Moment;
  /** What the order is to say of it, whichever press it began with. */
  more: Pick<WorkOrder, 'publish' | 'note' | 'request'>;
}

const LONGEST_DEMAND = 8000;
/** The server remembers a key for a day. After that it would make, and charge for, a second work. */
const KEY_KNOWN_MS = 72_000_000;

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
 * one is there. Who asks again after an answer that got lost gets the same work, and pays once.
 */
export async function askCreateJob(
  kind: CreationKind,
  demand: string,
  options: StartOptions = {},
): Promise<Answer> {
  const { locale, signal, rememberNote = true, noteSource = 'today', publish, request } = options;
  const { modelId, aspectRatio, styleId } = options;
  const bucket = await settledWorkspaceBucket();
  const words = asText(demand, { max: LONGEST_DEMAND });
  if (!START_KINDS.includes(kind) || !words) return failed('refused');
  const wish: Wish = { kind, words, modelId, aspectRatio, styleId };
  const more = { publish, note: rememberNote ? noteSource : undefined, request };
  const asked = momentNow();
  const answer = await press({ wish, name: nameOfWish(wish), bucket, asked, locale, signal, more });
  if (answer.ok) void workOrders.noteTold(answer.value.orderKey, bucket);
  return answer;
}

async function press(by: Press): Promise<Answer> {
  const { wish, name, bucket, signal, more } = by;
  const isWanted = () => !signal?.aborted && bucket === workspaceCacheBucket();
  if (!isWanted()) return failed('cancelled');
  const past = await findPast(name);
  if (past === 'unknown') return failed('offline');
  const earlier = past?.came ? await findMade(past, by) : null;
  if (earlier) return earlier;
  const prompt = past && isOpen(past) ? past.prompt : await promptFor(by);
  if (!isWanted()) return failed('cancelled');
  if (typeof prompt !== 'string') return prompt;

  const now = momentNow();
  const fresh = { ...more, wish: name, key: createRequestId(), sent: now, prompt };
  const again = { ...more, isStopped: undefined, sentAgain: now };
  const isSame = (row: WorkOrder) => row.wish === name && !row.isOver && isNewTo(by.asked, row);
  const order = await workOrders.open({ ...fresh, modelId: wish.modelId }, again, isSame, bucket);
  const isAgain = order.key !== fresh.key;
  if (order.came) return (await findMade(order, by)) ?? failed('offline');
  if (!isWanted()) {
    await stopOrder(order.key, bucket);
    return failed('cancelled');
  }
  const answer = await send(order, by, isAgain);
  if (!isAgain || !answer.ok || !isJobLost(answer.value)) return answer;
  // It went wrong while nobody knew of it.
  await endOrder(order.key, bucket);
  return press(by);
}

/** The last order for the same. If it is too old to be sent again, the list has to say first what has come of it. */
async function findPast(name: string): Promise<WorkOrder | 'unknown' | undefined> {
  const last = async () => (await workOrders.rows()).find(({ wish }) => wish === name);
  const isOld = (order?: WorkOrder) =>
    order && isOpen(order) && msSinceMoment(order.sent) >= KEY_KNOWN_MS;
  const past = await last();
  if (!isOld(past)) return past;
  await lookAfterWorks(true);
  const now = await last();
  return isOld(now) ? 'unknown' : now;
}

/** The wish as it is put for the server; or a work that another device has ordered in the same words. */
async function promptFor({ wish, name, more, locale, signal }: Press): Promise<string | Answer> {
  const { kind, words } = wish;
  void readCreateJobs();
  // By the server's time of the order its work is known, should the answer get lost.
  void askServerTime();
  const refined = await refineRequirement(words, { scene: 'create', kind, locale }, signal);
  const prompt = asText(refined.text, { max: LONGEST_DEMAND });
  if (!prompt) return failed('refused');
  const running = await findRunningJob(wish, prompt);
  if (!running || signal?.aborted) return prompt;
  const now = momentNow();
  const order = { ...more, wish: name, key: createRequestId(), sent: now, prompt };
  await workOrders.open({ ...order, came: running.id, told: now });
  return { ok: true, value: { ...running, orderKey: order.key, isEarlier: true } };
}

/** Cancels a work that was taken on, however long it takes until the server hears of it. */
export function cancelCreateJob(work: OrderedWork, bucket: WorkspaceBucket): Promise<void> {
  return stopOrder(work.orderKey, bucket);
}

/** Without an answer of the server. */
function failed(reason: FailureReason): Answer {
  return { ok: false, failure: { reason, status: 0, error: 'http' } };
}

/** The work of an earlier press, if this one can mean no other. */
async function findMade(past: WorkOrder, by: Press): Promise<Answer | null> {
  const { key, came = '', isOver, isStopped } = past;
  if (isOver) return null;
  // Where it is being cancelled, the answer to that says whether anything is left of it.
  const left = isStopped ? await callOff(key) : null;
  if (left === 'unknown') return failed('offline');
  const isSame = past.request !== undefined && past.request === by.more.request;
  const isIt = left !== null || isSame || isNewTo(by.asked, past);
  const { find, isGone } = createJobs.get();
  const known = left ?? find(came);
  // What is finished is wanted once more, and at once.
  if (known && !isIt && !isJobInFlight(known)) return null;
  const job = left ?? (await fetchCreateJobDetail(came)) ?? known;
  if (!job) return isIt && !isGone(came) ? failed('offline') : null;
  const isWanted = isJobInFlight(job) || (isIt && !isJobLost(job));
  return isWanted ? { ok: true, value: { ...job, orderKey: key, isEarlier: true } } : null;
}

/** Sends an order that stands in the book, and sees to what comes of it, also if the user stops it meanwhile. */
async function send(order: WorkOrder, by: Press, isAgain: boolean): Promise<Answer> {
  const { key } = order;
  const { signal, bucket } = by;
  const onStop = () => {
    awaited.delete(key);
    // Stored at once: the app may end before the answer comes.
    void stopOrder(key, bucket);
  };
  awaited.add(key);
  signal?.addEventListener('abort', onStop);
  const answer = await askForWork(order, by, isAgain);
  // Others may still be ordered beside it. Who stops them means this one, too, as long as nobody knows what came of it.
  if (paidOf(answer) !== 'unknown') signal?.removeEventListener('abort', onStop);
  if (signal?.aborted) return failed('cancelled');
  awaited.delete(key);
  return stillSameHand(bucket) ? answer : failed('cancelled');
}

async function askForWork(order: WorkOrder, by: Press, isAgain: boolean): Promise<Answer> {
  const { key, prompt, modelId } = order;
  const { wish, signal, bucket } = by;
  const { kind, aspectRatio, styleId } = wish;
  const submit = { kind, prompt, modelId, aspectRatio, styleId, idempotencyKey: key };
  let isRepeat = isAgain;
  /** A repeated request that is turned away unread, or with "busy", says nothing about the first one. */
  const isUnclear = (answer: Result<unknown>) =>
    paidOf(answer) === 'unknown' ||
    (isRepeat && !answer.ok && (!isTurnedDown(answer) || answer.failure.status === 409));

  let answer = await startCreation(submit);
  // When only the answer got lost the server has the work, and tells of it to whoever comes with the same key. What was
  // stopped isn't sent again: if it had not arrived, it would be made now.
  if (isUnclear(answer) && !signal?.aborted && stillSameHand(bucket)) {
    await workOrders.amend(key, () => ({ sentAgain: momentNow() }), bucket);
    isRepeat = true;
    answer = await startCreation(submit);
  }
  // Another account could not cancel it. Its owner finds it in the list.
  if (!stillSameHand(bucket)) return failed('cancelled');
  void walletStore.hydrateCompute(true);
  if (answer.ok) {
    const isSame = (row: CreateJob) => isInWords(row, kind, [wordsOf(order), prompt]);
    const isBad = (row: CreateJob) => row.status === 'failed' && isSame(row);
    // What is cancelled next is not to be shown.
    const job = signal?.aborted ? toCreateJob(answer.value) : addStartedJob(answer.value, isBad);
    await hearOfWork(order, job, { isAnswer: true });
    return { ok: true, value: { ...job, orderKey: key, isEarlier: isAgain } };
  }
  if (!isUnclear(answer)) {
    // Pressed again since the user stopped it, it is that press's.
    const end = ({ isStopped }: WorkOrder) =>
      signal?.aborted && !isStopped ? null : { isOver: true };
    await workOrders.amend(key, end, bucket);
    return answer;
  }
  await lookAfterWorks(true);
  const made = (await workOrders.rows()).find((row) => row.key === key && isMade(row));
  const job = made?.came ? createJobs.get().find(made.came) : null;
  if (job) return { ok: true, value: { ...job, orderKey: key, isEarlier: isAgain } };
  return paidOf(answer) === 'unknown' ? answer : failed('offline');
}

/**
 * A running job for the very same wish that another device has ordered. Its options are not known, so it counts only for
 * a wish without options.
 */
async function findRunningJob(wish: Wish, prompt: string): Promise<CreateJob | null> {
  const { kind, words, aspectRatio, styleId } = wish;
  if (aspectRatio?.trim() || styleId?.trim()) return null;
  const isSame = (row: CreateJob) => isJobInFlight(row) && isInWords(row, kind, [words, prompt]);
  // The known list may be old. It is read again, since a job that has ended doesn't fulfill a new wish.
  if (!createJobs.get().rows?.some(isSame)) return null;
  const { rows } = await readCreateJobs();
  const orders = await workOrders.rows();
  return rows?.find((row) => isSame(row) && !orders.some(({ came }) => came === row.id)) ?? null;
}
