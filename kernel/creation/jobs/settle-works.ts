import { askServerTime } from '@/kernel/bff/bootstrap';
import { isJobLost } from '@/kernel/bff/creation/creation-job';
import { askToCancelJob } from '@/kernel/bff/creation/jobs-api';
import { acceptWork } from '@/kernel/creation/create-tab/accept-work';
import { retirePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { momentNow, msSinceMoment } from '@/kernel/net/server-clock';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { isMade, nextStep, type Step } from '@/kernel/wallet/order-life';
import { createOrderRounds } from '@/kernel/wallet/order-rounds';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import type { CreateJob } from './create-job';
import { createJobs, fetchCreateJobDetail, readJobsNow, takeCreateJob } from './job-list';
import { writeCreateNote } from './job-note';
import { noteJobPrice } from './job-price';
import { madeOrders } from './made-orders';
import { LATEST_WORK_MS, lookThrough, type WorkOrder, wordsOf, workOrders } from './work-orders';

/** Longer than another tab needs to hear of it. */
const NEWS_MS = 60_000;

/** Orders whose press still waits for the answer: the screen that it was made on tells of them. */
export const awaited = new Set<string>();

/**
 * Finds out what has come of the orders without an answer, also of those that an earlier run of the app has sent. Nothing
 * is ever sent for it but the cancelling of what was stopped.
 */
export const { look: lookAfterWorks, follow: followWorkOrders } = createOrderRounds(async () => {
  const bucket = await settledWorkspaceBucket();
  const orders = await workOrders.rows();
  const due = (step: Step) => orders.filter((order) => nextStep(order, LATEST_WORK_MS) === step);
  await Promise.all(due('cancel').map(({ key }) => callOff(key)));
  if (due('look').length > 0) {
    const asked = momentNow();
    // Only the server's time says how old an order is, once the clock was set back.
    const [rows] = await Promise.all([readJobsNow(), askServerTime()]);
    if (rows && stillCurrentWorkspace(bucket)) await learnFrom(rows, msSinceMoment(asked));
  }
  return (await workOrders.rows()).some((order) => nextStep(order, LATEST_WORK_MS) !== 'rest');
});

async function learnFrom(rows: readonly CreateJob[], readAt: number): Promise<void> {
  const orders = await workOrders.rows();
  const looks = lookThrough(rows, orders, readAt);
  const settle = async (order: WorkOrder) => {
    const look = looks.get(order.key);
    if (!look) return;
    const job = rows.find(({ id }) => id === look.found);
    const isOver = job ? isJobLost(job) : nextStep(order, LATEST_WORK_MS, look) === 'over';
    if (isOver) await endOrder(order.key);
    else if (job) await hearOfWork(order, job, { ...look, isFinal: look.isDoubtful });
  };
  await Promise.all(orders.map(settle));
}

/**
 * An order has become a work. The user may have stopped it meanwhile, and even ordered it again since: then it is
 * cancelled, or not, unless that `isFinal`. The promise to publish it, its note and the word to the user follow from the
 * one change of the row, and so come once.
 */
export async function hearOfWork(
  order: WorkOrder,
  job: CreateJob,
  { isDoubtful = false, isFinal = false, isAnswer = false } = {},
): Promise<void> {
  const bucket = workspaceCacheBucket();
  const { key } = order;
  let now = (await workOrders.rows()).find((row) => row.key === key) ?? order;
  const words = wordsOf(now);
  // Stopped in this very moment, its words are back in the field, and the row doesn't say so yet.
  const isStopped = now.isStopped || (isAnswer && !awaited.has(key));
  // The words leave first. If the app ends in between, the next look finds the work; else they would be ordered again.
  if (now.publish !== undefined && (isFinal || !isStopped)) {
    const publish = now.publish && !isDoubtful && !now.isStopped;
    await acceptWork({ jobId: job.id, words, publish, bucket });
  }
  const learn = (row: WorkOrder) => {
    now = row;
    if (row.isOver || isMade(row)) return null;
    if (row.isStopped && !isFinal) return row.came ? null : { came: job.id };
    const told = isAnswer && awaited.has(key) ? momentNow() : undefined;
    return { came: job.id, isStopped: undefined, told };
  };
  const isNews = await workOrders.amend(key, learn, bucket);
  if (now.isStopped && !isFinal) return void (await callOff(key));
  // Stopped after it was taken on, and finished all the same, it is no second work.
  if (!isNews || now.told) return;
  if (now.note) void writeCreateNote(words, job, now.note);
  void noteJobPrice(job.kind, words);
}

/** Nothing has come of it: asked for again, it is another order. */
export function endOrder(key: string, bucket = workspaceCacheBucket()): Promise<boolean> {
  return workOrders.amend(key, () => ({ isOver: true }), bucket);
}

/** The user doesn't want it any more. It is cancelled as soon as its job is known. */
export async function stopOrder(key: string, bucket: WorkspaceBucket): Promise<void> {
  const learn = ({ isOver }: WorkOrder) => (isOver ? null : { isStopped: true });
  await workOrders.amend(key, learn, bucket);
  await callOff(key);
  void lookAfterWorks();
}

/**
 * Has the job of a stopped order cancelled. Its work, if that was finished by then: it is the result. Null when it is
 * cancelled; "unknown" without an answer, and then it is tried again.
 */
export const callOff = createKeyedSingleFlight(
  async (orderKey: string): Promise<CreateJob | 'unknown' | null> => {
    const bucket = workspaceCacheBucket();
    const order = (await workOrders.rows()).find(({ key }) => key === orderKey);
    if (!order?.came || !order.isStopped) return 'unknown';
    void retirePublishIntent(order.came);
    const answer = await askToCancelJob(order.came);
    if (answer === null || !stillCurrentWorkspace(bucket)) return 'unknown';
    // A plain "no" leaves the job as it is.
    const isRefused = answer === 'refused';
    const known = typeof answer === 'string' ? null : takeCreateJob(answer);
    const left = isRefused ? await fetchCreateJobDetail(order.came) : known;
    if (isRefused && !left && !createJobs.get().isGone(order.came)) return 'unknown';
    void walletStore.hydrateCompute(true);
    const isLeft = left !== null && !isJobLost(left);
    await (isLeft ? hearOfWork(order, left, { isFinal: true }) : endOrder(orderKey));
    return isLeft ? left : null;
  },
);

/** Tells of every order that becomes a work, whoever has seen to it. */
export const followMadeOrders = createOnce(() => {
  const heard = new Set<string>();
  workOrders.subscribe((orders) => {
    for (const order of orders) {
      const { key, told } = order;
      if (!isMade(order)) heard.delete(key);
      // After another account, or at the start, all that was ever ordered is heard of.
      const isOld = told && msSinceMoment(told) >= NEWS_MS;
      if (!isMade(order) || isOld || heard.has(key)) continue;
      heard.add(key);
      const isRequestDone = orders.every((one) => one.request !== order.request || isMade(one));
      madeOrders.emit({ order, isRequestDone });
    }
  });
});
