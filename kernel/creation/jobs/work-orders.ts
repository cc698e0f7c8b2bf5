import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { INEXACT_MS, type Moment, msSinceMoment, serverTimeAt } from '@/kernel/net/server-clock';
import { createOrderBook } from '@/kernel/wallet/order-book';
import { isOpen, msSinceSent, type Order } from '@/kernel/wallet/order-life';
import type { CreateJob } from './create-job';
import type { JobNoteSource } from './job-note';

export interface CreateOptions {
  /** Chosen by the app, not by the user. So another model doesn't make it another wish. */
  modelId?: string;
  aspectRatio?: string;
  styleId?: string;
}

/** What somebody asks for. The same in the same words and with the same options is one wish. */
export interface Wish extends CreateOptions {
  kind: CreationKind;
  /** The user's own. */
  words: string;
}

/** A work that was ordered. `came` is the id of its job. */
export interface WorkOrder extends Order, Wish {
  /** As it was put for the server. */
  prompt: string;
  /** Whether the Create tab wants it published once it is finished. Missing where it was ordered elsewhere. */
  publish?: boolean;
  /** Who wants a note of it, if anybody. */
  note?: JobNoteSource;
  /** Names the request that it is a part of, which may be sent again until all of it is there. */
  request?: string;
}

/** By then a work that was ordered is in the list, or nothing has come of it. */
const LATEST_WORK_MS = 120_000;
/** The server keeps only the first 800 characters of a wish, and a blank may have stood at the end of them. */
const SHORTEST_CUT = 790;

export const workOrders = createOrderBook<WorkOrder>('orvanta.create.orders');

export function nameOfWish({ kind, words, aspectRatio, styleId }: Wish): string {
  return [kind, aspectRatio, styleId, words].map((part) => part?.trim() ?? '').join('|');
}

/**
 * What the list shows of each order without an answer. Each job belongs to one order alone: of several in the same words
 * the latest has the latest job. `asked` is when the list was asked for.
 */
export function lookThrough(
  rows: readonly CreateJob[],
  orders: readonly WorkOrder[],
  asked: Moment,
) {
  const taken = new Set(orders.flatMap(({ came }) => came ?? []));
  return orders.filter(isOpen).map((order) => {
    const job = rows.find((row) => !taken.has(row.id) && isIts(order, row));
    if (job) taken.add(job.id);
    const isDoubtful = job !== undefined && isInTime(order, job) !== true;
    const [then, now] = [order.sentAgain ?? order.sent, asked].map(serverTimeAt);
    const after = then && now ? now - then : msSinceSent(order) - msSinceMoment(asked);
    const isLast = after >= LATEST_WORK_MS;
    return { order, job, isFound: job !== undefined, isDoubtful, isLast };
  });
}

/** Made in those words, and not at another time. */
function isIts(order: WorkOrder, row: CreateJob): boolean {
  return isInWords(row, order) && isInTime(order, row) !== false;
}

/**
 * Whether it was made at the time of the order, neither before it nor when it had ended long ago. Null when nobody can
 * tell: the list doesn't say, or the server's time was never known, and the device's clock may have been wrong.
 */
function isInTime({ sent, sentAgain = sent }: WorkOrder, { createdAt }: CreateJob): boolean | null {
  const made = Date.parse(createdAt ?? '');
  if (Number.isNaN(made)) return null;
  const from = (serverTimeAt(sent) ?? sent.at) - INEXACT_MS;
  const until = (serverTimeAt(sentAgain) ?? sentAgain.at) + LATEST_WORK_MS;
  if (made >= from && made <= until) return true;
  return serverTimeAt(sent) === null ? null : false;
}

export function isInWords(row: CreateJob, { kind, words, prompt }: WorkOrder): boolean {
  const said = (row.prompt ?? row.promptStart)?.trim() ?? '';
  const isCut = said.length >= SHORTEST_CUT;
  const isSaid = (text: string) => text === said || (isCut && text.startsWith(said));
  return row.kind === kind && [words, prompt].some(isSaid);
}
