import { paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import type { Result } from '@/kernel/net/result';
import { type Moment, momentNow } from '@/kernel/net/server-clock';
import type { JsonRecord } from '@/kernel/net/values';
import { inOneTab } from '@/kernel/platform/one-tab';
import { type SessionIdentityKey, sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isNewTo, isOfThisRun, isOpen, msSinceSent } from './order-life';
import {
  lookForPurchase,
  noteBought,
  type PurchaseKind,
  type PurchaseOrder,
  purchaseOrders,
  SAME_ORDER_MS,
} from './purchase-orders';
import { SIGNED_OUT, UNHEARD, UNREAD } from './spend-failures';
import { walletStore } from './wallet-store';

/** The orders that run, by their `orderName`. */
const running = new Map<string, Promise<unknown>>();
/** How far they are, by the same names. "sent": the server may be at work, and goes on without the app. */
export const runningOrders = createCell<ReadonlyMap<string, 'begun' | 'sent'>>(new Map());

export interface Purchase<T> extends PurchaseKind<T> {
  /** Names what is bought. */
  key: string;
  /** Says it exactly, where `key` stands for several wishes of which only one is ordered at a time. */
  wish?: string;
  /** Each wish is a purchase of its own, and what is found of it is its result, however late. */
  isApart?: boolean;
  /** Its price hangs on the membership, which must be known before. */
  needsTier?: boolean;
  /**
   * Sends the order. Just before it calls `note`, with what tells this purchase from earlier ones, and gets the
   * `Idempotency-Key` to send: when a connection breaks, browsers and phones send a request again by themselves.
   */
  order(note: (before?: JsonRecord) => Promise<string>): Promise<Result<T>>;
}

/**
 * Orders something that the server charges for, once for each press: it promises no key for purchases. Whoever orders the
 * same while it runs, in another tab too, gets the same outcome and pays nothing; `useIsSpending` tells that it runs.
 *
 * When the answer gets lost, `find` tells whether the order was carried out. Until it can, nobody pays for the same again,
 * also after the app has ended.
 */
export function spendOnce<T>(purchase: Purchase<T>): Promise<Result<T>> {
  const name = orderName(currentAccount(), purchase.key);
  const asked = momentNow();
  return runOnce(name, () => inOneTab(name, () => spend(purchase, name, asked)));
}

async function spend<T>(purchase: Purchase<T>, name: string, asked: Moment): Promise<Result<T>> {
  const { key: what, order, nameOf = () => 'done', needsTier } = purchase;
  const isOurs = () => name === orderName(currentAccount(), what);
  const bucket = workspaceCacheBucket();
  await readWallet();
  if (!isOurs()) return { ok: false, failure: SIGNED_OUT };
  const { computeBalance, membershipSource } = walletStore.getState();
  const isTierUnknown = needsTier && membershipSource === 'ready';
  if (computeBalance === null || isTierUnknown) return { ok: false, failure: UNREAD };

  for (const past of await purchaseOrders.rows()) {
    const earlier = await outcomeOf(past, purchase, asked);
    if (earlier) return earlier;
  }
  let sent = null as PurchaseOrder | null;
  async function note(before: JsonRecord = {}): Promise<string> {
    const fresh = {
      what,
      wish: wishOf(purchase),
      key: createRequestId(),
      sent: momentNow(),
      before,
    };
    sent = await purchaseOrders.open(fresh);
    tellRunning(name, 'sent');
    return sent.key;
  }
  const result = await order(note);
  if (!sent) return result;
  const rereading = readWallet(true);
  if (result.ok) {
    await noteBought(sent.key, nameOf(result.value));
    void purchaseOrders.noteTold(sent.key, bucket);
  }
  if (paidOf(result) === 'refused') {
    await purchaseOrders.amend(sent.key, () => ({ isOver: true }), bucket);
  }
  if (paidOf(result) !== 'unknown') return result;
  const [found] = await Promise.all([lookForPurchase(sent, purchase), rereading]);
  if (!found.ok || found.value === null) return result;
  void purchaseOrders.noteTold(sent.key, bucket);
  return { ok: true, value: found.value };
}

/** What an earlier order for the same means for this press. Null when it orders anew. */
async function outcomeOf<T>(
  past: PurchaseOrder,
  purchase: Purchase<T>,
  asked: Moment,
): Promise<Result<T> | null> {
  const { key: what, isApart } = purchase;
  const isSame = past.wish === wishOf(purchase);
  if (past.what !== what || past.isOver || (isApart && !isSame)) return null;
  const isRecent = msSinceSent(past) < SAME_ORDER_MS;
  // What was bought in an earlier run of the app, or is known for long, stands on the screen: this press wants another.
  const isUnseen = past.told || (isOpen(past) && isOfThisRun(past));
  const isTheirs = isNewTo(asked, past) && (isApart || isRecent || isUnseen);
  if (!isOpen(past) && !(isSame && isTheirs)) return null;
  const found = await lookForPurchase(past, purchase);
  if (!found.ok) return found;
  if (found.value !== null) {
    if (!isTheirs) return null;
    void purchaseOrders.noteTold(past.key, workspaceCacheBucket());
    return { ok: true, value: found.value };
  }
  // The server may still be at work on it, and whoever orders again meanwhile would pay for both.
  const now = (await purchaseOrders.rows()).find(({ key }) => key === past.key);
  return now && isOpen(now) ? { ok: false, failure: UNHEARD } : null;
}

/** The same for what the app itself charges. The server isn't asked, so no answer can get lost. */
export function spendOnDevice<T>(key: string, order: () => Promise<T>): Promise<T> {
  return runOnce(orderName(currentAccount(), key), async () => {
    await readWallet();
    return order();
  });
}

export function orderName(account: SessionIdentityKey, key: string): string {
  return `${account} ${key}`;
}

/** What a look at an order for it needs to keep out of the way of presses; null while one runs in this tab. */
export function spendingName(what: string): string | null {
  const name = orderName(currentAccount(), what);
  return running.has(name) ? null : name;
}

function wishOf({ key, wish }: Pick<Purchase<unknown>, 'key' | 'wish'>): string {
  return [key, wish].filter(Boolean).join(' ');
}

function currentAccount(): SessionIdentityKey {
  return sessionIdentityKey(readSession());
}

async function readWallet(force?: boolean): Promise<void> {
  await Promise.all([walletStore.hydrateCompute(force), walletStore.hydrateMembership(force)]);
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
