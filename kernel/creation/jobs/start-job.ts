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
import { momentNow, msSinceMoment } from '@/kernel/net/server-clock';
import { asText } from '@/kernel/net/values';
import { isMade, isNewTo, isOpen, nextStep } from '@/kernel/wallet/order-life';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  settledWorkspaceBucket,
  stillSameHand,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { type CreateJob, START_KINDS, toCreateJob } from './create-job';
import { changingJobs } from './job-actions';
import {
  addStartedJob,
  createJobs,
  lookForCreateJob,
  readCreateJobs,
  readJobsNow,
} from './job-list';
import type { JobNoteSource } from './job-note';
import { acceptWork, awaited, hearOfWork, lookAfterWorks, stopOrder } from './settle-works';
import {
  type CreateOptions,
  isInWords,
  nameOfWish,
  type WorkOrder,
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
  /** As it goes out, unless there is one for the same already. */
  order: Omit<WorkOrder, 'key' | 'prompt'>;
  bucket: WorkspaceBucket;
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
  const { locale, signal, rememberNote = true, noteSource = 'today', ...more } = options;
  const bucket = await settledWorkspaceBucket();
  const words = asText(demand, { max: LONGEST_DEMAND });
  if (!START_KINDS.includes(kind) || !words) return failed('refused');
  const wish = { ...more, kind, words, note: rememberNote ? noteSource : undefined };
  const order = { ...wish, wish: nameOfWish(wish), sent: momentNow() };
  const answer = await press({ order, bucket, locale, signal });
  if (!answer.ok) return answer;
  void workOrders.noteTold(answer.value.orderKey, bucket);
  return answer;
}

async function press(by: Press): Promise<Answer> {
  const { order, bucket, signal } = by;
  const isWanted = () => !signal?.aborted && stillSameHand(bucket);
  const past = await findPast(order.wish);
  if (past === 'unknown') return failed('offline');
  // Who gives this press up means what has gone out before, too: that is stopped below.
  const isSent = past !== undefined && isOpen(past);
  if (!isWanted() && !isSent) return failed('cancelled');
  const made = past && isMade(past) ? await findMade(past, by) : null;
  const prompt = made ?? (isSent ? past.prompt : await promptFor(by));
  // A work that is there goes on as it was, and the words stay.
  if (!isWanted() && !isSent) return failed('cancelled');
  if (typeof prompt !== 'string') {
    // It is wanted as this press says.
    if (prompt.ok) await acceptWork(prompt.value.id, order, bucket);
    return prompt;
  }

  const { publish, note, request } = order;
  const sent = momentNow();
  const fresh = { ...order, key: createRequestId(), sent, prompt };
  const again = { publish, note, request, isStopped: undefined, sentAgain: sent };
  const isSame = (row: WorkOrder) =>
    row.wish === order.wish && !row.isOver && isNewTo(order.sent, row);
  const row = await workOrders.open(fresh, again, isSame, bucket);
  const isAgain = row.key !== fresh.key;
  // Another tab has had it made meanwhile.
  if (row.came) return press(by);
  if (!isWanted()) return stopOrder(row.key, bucket).then(() => failed('cancelled'));
  const answer = await send(row, by, isAgain);
  return isWanted() ? answer : failed('cancelled');
}

/** The last order for the same. The server has to say first what comes of one that is too old to be sent, or stopped. */
async function findPast(name: string): Promise<WorkOrder | 'unknown' | undefined> {
  const last = async () =>
    (await workOrders.rows()).find(({ wish, isOver }) => wish === name && !isOver);
  const isUnsettled = (order?: WorkOrder) =>
    order &&
    (isOpen(order) ? msSinceMoment(order.sent) >= KEY_KNOWN_MS : nextStep(order) === 'cancel');
  const past = await last();
  if (!isUnsettled(past)) return past;
  await lookAfterWorks(true);
  const now = await last();
  return isUnsettled(now) ? 'unknown' : now;
}

/** The wish as it is put for the server; or a work that another device has ordered in the same words. */
async function promptFor({ order, locale, signal }: Press): Promise<string | Answer> {
  const { kind, words } = order;
  void readCreateJobs();
  // By the server's time of the order its work is known, should the answer get lost.
  void askServerTime();
  const refined = await refineRequirement(words, { scene: 'create', kind, locale }, signal);
  const prompt = asText(refined.text, { max: LONGEST_DEMAND });
  if (!prompt) return failed('refused');
  const ready = { ...order, key: createRequestId(), prompt };
  const running = await findRunningJob(ready);
  if (!running || signal?.aborted) return prompt;
  await workOrders.open({ ...ready, came: running.id, told: momentNow() });
  return { ok: true, value: { ...running, orderKey: ready.key, isEarlier: true } };
}

/** Without an answer of the server. */
function failed(reason: FailureReason): Answer {
  return { ok: false, failure: { reason, status: 0, error: 'http' } };
}

/** The work of an earlier press, if this one can mean no other. What is finished and seen is wanted once more. */
async function findMade(past: WorkOrder, { order }: Press): Promise<Answer | null> {
  const { key, came = '', request } = past;
  const isIt = isNewTo(order.sent, past) || (request && request === order.request);
  const job = await lookAtWork(came);
  if (!job && (isIt || createJobs.get().find(came))) return failed('offline');
  const isWanted = job && job !== 'gone' && (isJobInFlight(job) || (isIt && !isJobLost(job)));
  if (isWanted) return { ok: true, value: { ...job, orderKey: key, isEarlier: true } };
  await workOrders.end(key);
  return null;
}

/** The work as it stands at this moment; "gone" if it was deleted, here or elsewhere. Null when nobody can tell. */
async function lookAtWork(id: string): Promise<CreateJob | 'gone' | null> {
  if (createJobs.get().isGone(id)) return 'gone';
  // Its user may have just cancelled it.
  await changingJobs.get(id);
  const known = createJobs.get().find(id);
  if (known && !isJobInFlight(known)) return known;
  const rows = await readJobsNow();
  const row = rows?.find((one) => one.id === id);
  if (row || !rows) return row ?? null;
  // The list may be too short for it.
  const job = await lookForCreateJob(id);
  return job === 'none' || createJobs.get().isGone(id) ? 'gone' : job;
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
  if (!signal?.aborted) awaited.delete(key);
  return answer;
}

async function askForWork(order: WorkOrder, by: Press, isAgain: boolean): Promise<Answer> {
  const { key } = order;
  const { signal, bucket } = by;
  const submit = { ...order, idempotencyKey: key };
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
    const isBad = (row: CreateJob) => row.status === 'failed' && isInWords(row, order);
    // What is cancelled next is not to be shown.
    const job = signal?.aborted ? toCreateJob(answer.value) : addStartedJob(answer.value, isBad);
    // It went wrong, or was deleted, while nobody knew that it was this one.
    if (isAgain && (isJobLost(job) || createJobs.get().isGone(job.id))) {
      await workOrders.end(key, bucket);
      return press(by);
    }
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
  const made = await workOrders.find(key);
  const job = made && isMade(made) ? createJobs.get().find(made.came ?? '') : null;
  if (job) return { ok: true, value: { ...job, orderKey: key, isEarlier: isAgain } };
  return paidOf(answer) === 'unknown' ? answer : failed('offline');
}

/**
 * A running job for the very same wish that another device has ordered. Its options are not known, so it counts only for
 * a wish without options.
 */
async function findRunningJob(order: WorkOrder): Promise<CreateJob | null> {
  if (order.aspectRatio?.trim() || order.styleId?.trim()) return null;
  const isSame = (row: CreateJob) => isJobInFlight(row) && isInWords(row, order);
  // The known list may be old. It is read again, since a job that has ended doesn't fulfill a new wish.
  if (!createJobs.get().rows?.some(isSame)) return null;
  const { rows } = await readCreateJobs();
  const orders = await workOrders.rows();
  return rows?.find((row) => isSame(row) && !orders.some(({ came }) => came === row.id)) ?? null;
}
