import { flagOf, listOf, numberOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { msSince } from '@/kernel/signals/elapsed';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** An order that has gone to the server. */
export interface SentOrder {
  /** What is bought. */
  key: string;
  /** The exact wish, where `key` stands for several. */
  wish?: string;
  /** The server charges only once for all requests that carry this key. */
  idempotencyKey?: string;
  /** What tells this purchase from earlier ones. */
  before: JsonRecord;
  sentAt: number;
  /**
   * When the server confirmed the order. Null while no answer has come: the order may have been carried out all the
   * same.
   */
  doneAt: number | null;
  /** The app stopped waiting for the answer while the server may still have been at work. */
  isLate?: boolean;
  /** No answer has come, and what was bought was not there: it may be ordered again, under the same key. */
  isMissing?: boolean;
}

const KEPT_MS = 86_400_000;

/** On the device, since an answer may get lost with the app, and another tab may give the same order. */
const sent = createKeptRecord<readonly SentOrder[]>({
  prefix: 'orvanta.wallet.sent-orders',
  empty: [],
  parse: (stored) => listOf(stored, [], readSentOrder),
  echo: false,
});

/** The last order for the same, if no answer has come to it, or if it was carried out after that moment. */
export async function findSentOrder(key: string, since: number): Promise<SentOrder | null> {
  const bucket = workspaceCacheBucket();
  // Another tab may just have written it.
  const order = (await sent.readNow()).find((other) => other.key === key && isRecent(other));
  if (!order || (order.doneAt !== null && order.doneAt <= since)) return null;
  if (order.sentAt <= Date.now()) return order;
  // The order seems to come from the future, because the clock was set back. Its age counts from now on.
  const redated = { ...order, sentAt: Date.now() };
  await noteSentOrder(redated, bucket);
  return redated;
}

/** Takes the place of an earlier one for the same. */
export async function noteSentOrder(order: SentOrder, bucket: WorkspaceBucket): Promise<void> {
  const others = (known: readonly SentOrder[]) =>
    known.filter((other) => other.key !== order.key && isRecent(other));
  await sent.change((known) => [order, ...others(known)], { bucket, tellUser: false });
}

/** Removes an order that has come to nothing. */
export async function forgetSentOrder(key: string, bucket: WorkspaceBucket): Promise<void> {
  const without = (known: readonly SentOrder[]) => known.filter((other) => other.key !== key);
  await sent.change(without, { bucket, tellUser: false });
}

function readSentOrder(row: unknown): SentOrder | null {
  const [key, before] = [textOf(row, 'key'), recordOf(row, 'before')];
  const sentAt = numberOf(row, 'sentAt');
  if (!key || !before || sentAt === null) return null;
  const [wish, idempotencyKey] = [textOf(row, 'wish'), textOf(row, 'idempotencyKey')];
  return {
    ...withoutNone({ key, wish, idempotencyKey, before, sentAt }),
    doneAt: numberOf(row, 'doneAt'),
    isLate: flagOf(row, 'isLate'),
    isMissing: flagOf(row, 'isMissing'),
  };
}

/**
 * After the clock was set back, an order seems to come from the future. It counts as recent if no answer has come,
 * since it may have been paid.
 */
function isRecent({ sentAt, doneAt }: SentOrder): boolean {
  return msSince(sentAt) < KEPT_MS || (doneAt === null && sentAt > Date.now());
}
