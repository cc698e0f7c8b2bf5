import { recordOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createOrderBook, readOrder } from './order-book';
import { isOpen, msSinceSent, nextStep, type Order } from './order-life';
import { SIGNED_OUT } from './spend-failures';

/** Something that was bought with credits or earnings. */
export interface PurchaseOrder extends Order {
  /** What is bought. There may be several wishes for it. */
  what: string;
  /** What tells this purchase from earlier ones, and what its user wrote for it. */
  before: JsonRecord;
}

/** How it shows what has come of an order. */
export interface PurchaseKind<T> {
  /** Reads anew whether the account has got it since: null for no. `others` were for the same. */
  find(order: PurchaseOrder, others: readonly PurchaseOrder[]): Promise<Result<T | null>>;
  /** Names what has come of an order, where `find` has to tell it from the rest. */
  nameOf?(value: T): string;
  /** So many milliseconds after it was sent the server has carried it out, or never will. By default a minute. */
  latestMs?: number;
  /** Tells of what was found when no press waited for it any more. What the account has shows all else. */
  tellLate?(order: PurchaseOrder, value: T): void;
}

/** A press so soon after an order still means that one. */
export const SAME_ORDER_MS = 60_000;

export const purchaseOrders = createOrderBook<PurchaseOrder>('orvanta.wallet.orders', (stored) => {
  const order = readOrder(stored);
  const [what, before] = [textOf(stored, 'what'), recordOf(stored, 'before')];
  if (!order || !what || !before) return null;
  return { ...order, what, before };
});

/** Looks what has come of an order, and notes it. */
export async function lookForPurchase<T>(
  order: PurchaseOrder,
  { find, nameOf = () => 'done', latestMs = SAME_ORDER_MS }: PurchaseKind<T>,
): Promise<Result<T | null>> {
  const bucket = workspaceCacheBucket();
  const after = msSinceSent(order);
  const others = (await purchaseOrders.rows()).filter(
    ({ what, key }) => what === order.what && key !== order.key,
  );
  const answer = await find(order, others);
  // Another account is signed in by now. What that one has says nothing about this order.
  if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
  if (!answer.ok) return answer;
  const found = answer.value === null ? null : nameOf(answer.value);
  const step = nextStep(order, latestMs, { found, after });
  if (step === 'made' && found) await noteBought(order.key, found);
  if (step === 'over') await purchaseOrders.amend(order.key, () => ({ isOver: true }), bucket);
  return answer;
}

export function noteBought(key: string, came: string): Promise<boolean> {
  const learn = (row: PurchaseOrder) => (isOpen(row) ? { came } : null);
  return purchaseOrders.amend(key, learn, workspaceCacheBucket());
}
