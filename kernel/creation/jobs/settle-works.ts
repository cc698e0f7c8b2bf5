import { askServerTime } from '@/kernel/bff/bootstrap';
import { isJobLost } from '@/kernel/bff/creation/creation-job';
import { askToCancelJob } from '@/kernel/bff/creation/jobs-api';
import { leaveOutOfPrompt } from '@/kernel/creation/create-tab/kept-prompt';
import {
  promisePublishIntent,
  retirePublishIntent,
  settledAutoPublish,
} from '@/kernel/creation/publish/publish-intents';
import { type Moment, momentNow, msSinceMoment } from '@/kernel/net/server-clock';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { isMade, isOfThisRun, isOpen, nextStep } from '@/kernel/wallet/order-life';
import { createOrderRounds } from '@/kernel/wallet/order-rounds';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import type { CreateJob } from './create-job';
import { fetchCreateJobDetail, readJobsNow, takeCreateJob } from './job-list';
import { writeCreateNote } from './job-note';
import { noteJobPrice } from './job-price';
import { madeOrders } from './made-orders';
import { lookThrough, type WorkOrder, workOrders } from './work-orders';

/** Longer than another tab needs to hear of it. */
const NEWS_MS = 60_000;

/** Orders whose press still waits for the answer: the screen that it was made on tells of them. */
export const awaited = new Set<string>();

/**
 * Finds out what has come of the orders without an answer, also of those that an earlier run of the app has sent. Nothing
 * is ever sent for it but the cancelling of what was stopped.
 */
export const { look: lookAfterWorks, follow: followWorkOrders } = createOrderRounds(
  workOrders,
  async (orders) => {
    const bucket = workspaceCacheBucket();
    await Promise.all(orders.map(({ key, came }) => came && callOff(key)));
    if (!orders.some(isOpen)) return;
    const asked = momentNow();
    // The clock may have been set since an order went out. The server's time says how old that is.
    const isTimed = orders.every(({ sent }) => sent.span === asked.span);
    const [rows] = await Promise.all([readJobsNow(), isTimed || askServerTime()]);
    if (rows && stillCurrentWorkspace(bucket)) await learnFrom(rows, asked);
  },
);

async function learnFrom(rows: readonly CreateJob[], asked: Moment): Promise<void> {
  const looks = lookThrough(rows, await workOrders.rows(), asked);
  const settle = looks.map(({ order, job, ...look }) => {
    const isOver = job ? isJobLost(job) : nextStep(order, look) === 'over';
    if (isOver) return workOrders.end(order.key);
    return job && hearOfWork(order, job, { isFinal: look.isDoubtful });
  });
  await Promise.all(settle);
}

/**
 * An order has become a work. The user may have stopped it meanwhile, and even ordered it again since: then it is
 * cancelled, or not, unless that `isFinal`. The promise to publish it, its note and the word to the user follow from the
 * one change of the row, and so come once.
 */
export async function hearOfWork(
  order: WorkOrder,
  job: CreateJob,
  { isFinal = false, isAnswer = false } = {},
): Promise<void> {
  const bucket = workspaceCacheBucket();
  const { key } = order;
  let now = (await workOrders.find(key)) ?? order;
  const words = now.words;
  // What was stopped in another tab this one may still want. Stopped in this very moment, its words are back in the field,
  // and the row doesn't say so yet.
  const isWanted = () => isFinal || (isAnswer ? awaited.has(key) : !now.isStopped);
  // The words leave first. If the app ends in between, the next look finds the work; else they would be ordered again.
  // Once it is known, only its user says whether it is published.
  const publish = now.publish && !isFinal && !isMade(now);
  if (isWanted()) await acceptWork(job.id, { words, publish }, bucket);
  const learn = (row: WorkOrder) => {
    now = row;
    if (row.isOver || isMade(row)) return null;
    const told = isAnswer && isWanted() ? momentNow() : undefined;
    return { came: job.id, ...((isWanted() || !row.isStopped) && { isStopped: undefined, told }) };
  };
  const isNews = await workOrders.amend(key, learn, bucket);
  if (now.isStopped && !isWanted()) return callOff(key);
  // Stopped after it was taken on, and finished all the same, it is no second work.
  if (!isNews || now.told) return;
  if (now.note) void writeCreateNote(words, job, now.note);
  void noteJobPrice(job.kind, words);
}

/**
 * A work of the composer's text was taken on, while others of the same text may still wait. From now on its words are
 * not ordered again, whatever ends the app or the sign-in. It will be published once it is finished, if that was wanted
 * at the press and still is.
 */
export async function acceptWork(
  jobId: string,
  { words, publish }: Pick<WorkOrder, 'words' | 'publish'>,
  bucket: WorkspaceBucket,
): Promise<void> {
  if (publish === undefined) return;
  const leaving = leaveOutOfPrompt(words, bucket);
  if (publish && (await settledAutoPublish())) await promisePublishIntent(jobId);
  await leaving;
}

/** The user doesn't want it any more. It is cancelled as soon as its job is known, however long that takes. */
export async function stopOrder(key: string, bucket: WorkspaceBucket): Promise<void> {
  await workOrders.amend(key, () => ({ isStopped: true }), bucket);
  // It may be finished, and charged, before a look that is under way has ended.
  void callOff(key);
  void lookAfterWorks(true);
}

/** Has the job of a stopped order cancelled, unless it is finished: then it is the result. Without an answer it is tried again. */
const callOff = createKeyedSingleFlight(async (orderKey: string): Promise<void> => {
  const bucket = workspaceCacheBucket();
  const order = await workOrders.find(orderKey);
  if (!order?.came || !order.isStopped) return;
  void retirePublishIntent(order.came);
  const answer = await askToCancelJob(order.came);
  if (answer === null || !stillCurrentWorkspace(bucket)) return;
  // A plain "no" leaves the job as it is.
  const isRefused = answer === 'refused';
  const known = typeof answer === 'string' ? null : takeCreateJob(answer);
  const left = isRefused ? await fetchCreateJobDetail(order.came) : known;
  if (isRefused && !left) return;
  void walletStore.hydrateCompute(true);
  const isLeft = left !== null && !isJobLost(left);
  await (isLeft ? hearOfWork(order, left, { isFinal: true }) : workOrders.end(orderKey));
});

/** Tells of every order that becomes a work, whoever has seen to it. */
export const followMadeOrders = createOnce(() => {
  const heard = new Set<string>();
  workOrders.subscribe((orders) => {
    for (const order of orders) {
      const { key, told } = order;
      if (!isMade(order)) heard.delete(key);
      // After another account, or at the start, all that was ever ordered is heard of.
      const isNews = !told || (isOfThisRun(told) && msSinceMoment(told) < NEWS_MS);
      if (!isMade(order) || !isNews || heard.has(key)) continue;
      heard.add(key);
      // What was refused may have been ordered again.
      const isThere = ({ wish }: WorkOrder) =>
        isMade(orders.find((one) => one.wish === wish) ?? order);
      const isRequestDone = orders.every((one) => one.request !== order.request || isThere(one));
      madeOrders.emit({ order, isRequestDone });
    }
  });
});
