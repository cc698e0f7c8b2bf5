import { paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import type { Failure, Result } from '@/kernel/net/result';
import { type Moment, momentNow } from '@/kernel/net/server-clock';
import type { JsonRecord } from '@/kernel/net/values';
import { inOneTab } from '@/kernel/platform/one-tab';
import { sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { isNewTo, isOfThisRun, isOpen, msSinceSent, nextStep } from './order-life';
import { type PurchaseOrder, purchaseOrders } from './purchase-orders';
import { walletStore } from './wallet-store';

/** What the account has could not be read, and nothing was sent. */
export const UNREAD: Failure = { reason: 'offline', status: 0, error: 'network' };
/** An order for it has no answer yet, and nothing was sent now. */
const UNHEARD: Failure = { ...UNREAD };
/** Another account is signed in by now. */
const SIGNED_OUT: Failure = { reason: 'signed-out', status: 0, error: 'http' };

/** By then the server has carried an order out, or never will. */
const LATEST_MS = 60_000;
/** A press so soon after an order still means that one: who got no answer is told to press again after a minute. */
const SAME_ORDER_MS = 3 * LATEST_MS;

/** The orders that run, by their `orderName`. */
const running = new Map<string, Promise<unknown>>();
/** How far they are, by the same names. "sent": the server may be at work, and goes on without the app. */
export const runningOrders = createCell<ReadonlyMap<string, 'begun' | 'sent'>>(new Map());

/** How something that can be bought shows what has come of an order. */
export interface PurchaseKind<T> {
  /**
   * Reads anew what the account has got by the order; null for nothing. `others` were for the same. `isLast`: what isn't
   * there by now won't come.
   */
  find(
    order: PurchaseOrder,
    others: readonly PurchaseOrder[],
    isLast: boolean,
  ): Promise<Result<T> | null>;
  /** Names what has come of an order, where `find` has to tell it from the rest. */
  nameOf?(value: T): string;
  /** So many milliseconds after it was sent the server has carried it out, or never will. By default a minute. */
  latestMs?: number;
  /** Tells of what was found when no press waited for it any more. What the account has shows all else. */
  tellLate?(order: PurchaseOrder, value: T): unknown;
}

interface Purchase<T> extends PurchaseKind<T> {
  /** Names what is bought. */
  key: string;
  /** Where `key` stands for several wishes: says it exactly. What is found of such a wish is its result, however late. */
  wish?: string;
  /** Reads what the account has: gives what will tell this purchase from earlier ones, or why there is none to be made. */
  prepare(): Promise<{ before: JsonRecord } | Result<T>>;
  /** With its key, since browsers and phones send a request again by themselves when a connection breaks. */
  send(idempotencyKey: string): Promise<Result<T>>;
}

/**
 * Orders something that the server charges for, once for each press: it promises no key for purchases. Whoever orders the
 * same while it runs, in another tab too, gets the same outcome and pays nothing; `useIsSpending` tells that it runs.
 *
 * When the answer gets lost, `find` tells whether the order was carried out. Until it can, nobody pays for the same again,
 * also after the app has ended.
 */
export function spendOnce<T>(purchase: Purchase<T>): Promise<Result<T>> {
  const bucket = workspaceCacheBucket();
  const asked = momentNow();
  const name = orderName(purchase.key);
  const press = async (): Promise<Result<T>> => {
    const { order, result } = await spend(purchase, asked, bucket);
    // Another account is signed in by now. Who has pressed hears of it when they are back.
    if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
    if (order && result.ok) {
      const came = purchase.nameOf?.(result.value) ?? 'done';
      void purchaseOrders.amend(order.key, ({ told = momentNow() }) => ({ came, told }), bucket);
    }
    return result;
  };
  return runOnce(name, () => inOneTab(name, press));
}

/** Takes up an earlier order that this press still means, or makes a new one. Gives it along with its result. */
async function spend<T>(
  purchase: Purchase<T>,
  asked: Moment,
  bucket: WorkspaceBucket,
): Promise<{ order?: PurchaseOrder; result: Result<T> }> {
  const { key: what, wish = what, prepare, send } = purchase;
  // A press tells of it itself.
  const kind = { ...purchase, tellLate: undefined };
  for (const order of await purchaseOrders.rows()) {
    if (order.wish !== wish || order.isOver) continue;
    const isRecent = msSinceSent(order) < SAME_ORDER_MS;
    // What an earlier run of the app has bought, or what is known for long, stands on the screen: this press wants another.
    const isUnseen = isOpen(order) && isOfThisRun(order.sent);
    const isMeant = isNewTo(asked, order) && (purchase.wish || isRecent || isUnseen);
    if (!isOpen(order) && !isMeant) continue;
    const result = await lookForPurchase(order, kind);
    if (result && (isMeant || !result.ok)) return { order, result };
  }
  const plan = await prepare();
  if (!('before' in plan)) return { result: plan };
  const fresh = { what, wish, key: createRequestId(), sent: momentNow(), ...plan };
  const order = await purchaseOrders.open(fresh, {}, undefined, bucket);
  // The next account would pay for it.
  if (!stillCurrentWorkspace(bucket)) {
    await purchaseOrders.end(order.key, bucket);
    return { result: { ok: false, failure: SIGNED_OUT } };
  }
  tellRunning(orderName(what), 'sent');
  const result = await send(order.key);
  void walletStore.reread();
  const paid = paidOf(result);
  if (paid === 'refused') await purchaseOrders.end(order.key, bucket);
  const found = paid === 'unknown' ? await lookForPurchase(order, kind) : null;
  return { order, result: found?.ok ? found : result };
}

/** Looks what has come of an order, and notes it. Null if nothing has, and nothing will. */
async function lookForPurchase<T>(
  order: PurchaseOrder,
  kind: PurchaseKind<T>,
): Promise<Result<T> | null> {
  const bucket = workspaceCacheBucket();
  const isLast = msSinceSent(order) >= (kind.latestMs ?? LATEST_MS);
  const rows = await purchaseOrders.rows();
  const others = rows.filter(({ what, key }) => what === order.what && key !== order.key);
  const result = await kind.find(order, others, isLast);
  const found = result?.ok ? (kind.nameOf?.(result.value) ?? 'done') : null;
  // The server may still be at work on it, and whoever orders again meanwhile would pay for both. Is another account signed
  // in by now, what that one has says nothing about it.
  const step = nextStep(order, { isFound: found !== null, isLast });
  const isUnheard = result?.ok === false || step === 'look' || !stillCurrentWorkspace(bucket);
  if (isUnheard) return { ok: false, failure: UNHEARD };
  const news = found ? { came: found } : { isOver: true };
  const learn = (row: PurchaseOrder) => (isOpen(row) ? news : null);
  const isNews = await purchaseOrders.amend(order.key, learn, bucket);
  if (!isNews || !result?.ok || !stillCurrentWorkspace(bucket)) return result;
  void walletStore.reread();
  kind.tellLate?.(order, result.value);
  return result;
}

/** The same for an order whose press runs no more, neither here nor in another tab. */
export async function lookLater(order: PurchaseOrder, kind: PurchaseKind<unknown>): Promise<void> {
  const name = orderName(order.what);
  if (!running.has(name)) await inOneTab(name, () => lookForPurchase(order, kind));
}

/** The same for what the app itself charges. The server isn't asked, so no answer can get lost. */
export function spendOnDevice<T>(key: string, order: () => Promise<T>): Promise<T> {
  return runOnce(orderName(key), () => walletStore.hydrateCompute().then(order));
}

export function orderName(key: string, account = sessionIdentityKey(readSession())): string {
  return `${account} ${key}`;
}

function runOnce<T>(name: string, work: () => Promise<T>): Promise<T> {
  const current = running.get(name) as Promise<T> | undefined;
  if (current) return current;
  const run = work().finally(() => {
    running.delete(name);
    tellRunning(name, null);
  });
  running.set(name, run);
  tellRunning(name, 'begun');
  return run;
}

function tellRunning(name: string, state: 'begun' | 'sent' | null): void {
  const others = [...runningOrders.get()].filter(([other]) => other !== name);
  runningOrders.set(new Map(state ? [...others, [name, state]] : others));
}
