import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { fieldOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
import { msFromMoment, serverTimeAt } from '@/kernel/net/server-clock';
import { createOrderBook, readOrder } from '@/kernel/wallet/order-book';
import { isOpen, type Look, msSinceSent, type Order } from '@/kernel/wallet/order-life';
import type { CreateJob } from './create-job';
import { JOB_NOTE_SOURCES, type JobNoteSource } from './job-note';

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
export interface WorkOrder extends Order {
  /** As it was put for the server. */
  prompt: string;
  modelId?: string;
  /** Whether the Create tab wants it published once it is finished. Missing where it was ordered elsewhere. */
  publish?: boolean;
  /** Who wants a note of it, if anybody. */
  note?: JobNoteSource;
  /** Names the request that it is a part of, which may be sent again until all of it is there. */
  request?: string;
}

/** By then a work that was ordered is in the list, or nothing has come of it. */
export const LATEST_WORK_MS = 120_000;
/** The server keeps only the first 800 characters of a wish, and a blank may have stood at the end of them. */
const SHORTEST_CUT = 790;

export const workOrders = createOrderBook<WorkOrder>('orvanta.create.orders', (stored) => {
  const [order, prompt] = [readOrder(stored), textOf(stored, 'prompt')];
  if (!order || !prompt) return null;
  return withoutNone({
    ...order,
    prompt,
    modelId: textOf(stored, 'modelId'),
    publish: fieldOf(stored, 'publish', (is) => (typeof is === 'boolean' ? is : null)),
    note: oneOf(stored, 'note', JOB_NOTE_SOURCES),
    request: textOf(stored, 'request'),
  });
});

export function nameOfWish({ kind, words, aspectRatio, styleId }: Wish): string {
  return [kind, aspectRatio, styleId, words].map((part) => part?.trim() ?? '').join('|');
}

/** The user's own words. */
export function wordsOf({ wish }: WorkOrder): string {
  return partsOf(wish).words;
}

/**
 * What the list shows of the orders without an answer, by their keys. Each job belongs to one order alone: of several in
 * the same words the latest has the latest job. `readAt` is how long ago the list was asked for.
 */
export function lookThrough(
  rows: readonly CreateJob[],
  orders: readonly WorkOrder[],
  readAt: number,
): ReadonlyMap<string, Look> {
  const taken = new Set(orders.flatMap(({ came }) => came ?? []));
  return new Map(
    orders.filter(isOpen).map((order) => {
      const job = rows.find((row) => !taken.has(row.id) && isIts(order, row));
      if (job) taken.add(job.id);
      const after = msSinceSent(order) - readAt;
      const isDoubtful = job !== undefined && isInTime(order, job) !== true;
      return [order.key, { found: job?.id ?? null, after, isDoubtful }];
    }),
  );
}

/** Made in those words, and not at another time. */
function isIts(order: WorkOrder, row: CreateJob): boolean {
  const { kind, words } = partsOf(order.wish);
  return isInWords(row, kind, [words, order.prompt]) && isInTime(order, row) !== false;
}

/**
 * Whether it was made at the time of the order, neither before it nor when it had ended long ago. Null when nobody can
 * tell: the list doesn't say, or the server's time was never known, and the device's clock may have been wrong.
 */
function isInTime({ sent, sentAgain = sent }: WorkOrder, { createdAt }: CreateJob): boolean | null {
  const [afterFirst, afterLast] = [sent, sentAgain].map((at) => msFromMoment(at, createdAt));
  if (afterFirst == null || afterLast == null) return null;
  if (afterFirst >= 0 && afterLast <= LATEST_WORK_MS) return true;
  return serverTimeAt(sent) === null ? null : false;
}

export function isInWords(row: CreateJob, kind: string, texts: readonly string[]): boolean {
  const said = row.prompt?.trim() ?? '';
  const isCut = said.length >= SHORTEST_CUT;
  return (
    row.kind === kind && texts.some((text) => text === said || (isCut && text.startsWith(said)))
  );
}

function partsOf(wish: string): { kind: string; words: string } {
  const [kind = '', , , ...words] = wish.split('|');
  return { kind, words: words.join('|') };
}
