import { paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import type { Failure, Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import { inOneTab } from '@/kernel/platform/one-tab';
import { type SessionIdentityKey, sessionIdentityKey } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { msSince } from '@/kernel/signals/elapsed';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isAnswered, isRefused, lastSentAt } from './sent-book';
import { orderWish, type SentOrder, sentOrders } from './sent-orders';
import { walletStore } from './wallet-store';

/** The orders that run, by their `orderName`. */
const running = new Map<string, Promise<unknown>>();
/** How far they are, by the same names. "sent": the server may be at work, and goes on without the app. */
export const runningOrders = createCell<ReadonlyMap<string, 'begun' | 'sent'>>(new Map());

/** A server that is slow to answer has carried out the order by then, or never will. */
const LATEST_MS = 60_000;
const GAVE_UP_WAITING = [408, 504];

const UNREACHED: Failure = { reason: 'offline', status: 0, error: 'network' };
/** How an order fails when its account is not signed in any more. */
export const SIGNED_OUT: Failure = { reason: 'signed-out', status: 0, error: 'http' };

/** An order to which no answer has come. */
export interface PastOrder {
  /** What `note` was given. */
  before: JsonRecord;
  sentAt: number;
  /** It was for the very wish that is ordered now. If nothing is found, it is sent again under its key. */
  isSame: boolean;
  /** What has come of it, where another tab has just had the answer. */
  came?: string;
  /** What has come of the other orders for the same. */
  others: readonly string[];
}

export interface Purchase<T> {
  /** Names what is bought. */
  key: string;
  /** Says it exactly, where `key` stands for several wishes of which only one is ordered at a time. */
  wish?: string;
  /**
   * Sends the order. Just before it calls `note`, with what tells this purchase from earlier ones, and gets the
   * `Idempotency-Key` to send: when a connection breaks, browsers and phones send a request again by themselves.
   */
  order(note: (before?: JsonRecord) => Promise<string>): Promise<Result<T>>;
  /** Reads anew whether the account has got it since then: null for no. What it gives says for which wish that was. */
  find(past: PastOrder): Promise<Result<T | null>>;
  /** Names what has come of an order, where `find` has to tell it from the rest. */
  nameOf?(value: T): string;
  /** It takes minutes to be made, and `find` sees nothing of it before. */
  isSlow?: boolean;
}

/**
 * Orders something that the server charges for. Whoever orders the same while it runs, in another tab too, gets the same
 * outcome and pays nothing; `useIsSpending` tells that it runs.
 *
 * It begins once balance and tier are known, on which the price may hang: without them nothing is sent. When the
 * answer gets lost, `find` tells whether the order was carried out. Until it can, nobody pays for the same again, also
 * after the app has ended. Another wish for the same never sends the earlier one again: that is only looked for, and what
 * is found of it is the outcome.
 */
export function spendOnce<T>(purchase: Purchase<T>): Promise<Result<T>> {
  const { key: what, order, find, nameOf = () => 'done', isSlow } = purchase;
  const wish = orderWish(what, purchase.wish);
  const name = orderName(currentAccount(), what);
  const bucket = workspaceCacheBucket();
  const askedAt = Date.now();
  let sent = null as SentOrder | null;
  const isOurs = () => name === orderName(currentAccount(), what);

  async function note(before: JsonRecord = {}): Promise<string> {
    const fresh = { what, wish, key: createRequestId(), before, sentAt: Date.now() };
    sent = await sentOrders.note(fresh, bucket);
    tellRunning(name, 'sent');
    return sent.key;
  }

  function settle({ key }: SentOrder, value: T): Promise<boolean> {
    return sentOrders.amend(key, { came: nameOf(value), cameAt: Date.now() }, bucket);
  }

  async function lookFor(past: SentOrder): Promise<Result<T | null>> {
    const others = (await sentOrders.rows())
      .filter((row) => row.what === what && row.key !== past.key)
      .flatMap(({ came }) => came ?? []);
    const { before, sentAt, came } = past;
    const found = await find({ before, sentAt, isSame: past.wish === wish, came, others });
    // Another account is signed in by now. What that one has says nothing about this order.
    if (!isOurs()) return { ok: false, failure: SIGNED_OUT };
    if (!found.ok) return found;
    if (found.value !== null) await settle(past, found.value);
    // The order may still be carried out, and whoever orders again meanwhile would pay for both.
    else if (past.isLate && msSince(lastSentAt(past)) < LATEST_MS)
      return { ok: false, failure: UNREACHED };
    return found;
  }

  /** Of the same, what nobody knows the outcome of, and what another tab has got since the user asked for it here. */
  function isOpen(row: SentOrder): boolean {
    if (row.what !== what) return false;
    const { cameAt = 0 } = row;
    const isNews = row.wish === wish && cameAt > askedAt && cameAt <= Date.now();
    return !isAnswered(row) || isNews;
  }

  async function spend(): Promise<Result<T>> {
    await readWallet();
    if (!isOurs()) return { ok: false, failure: SIGNED_OUT };
    const { computeBalance, membershipSource } = walletStore.getState();
    if (computeBalance === null || membershipSource === 'ready') {
      return { ok: false, failure: UNREACHED };
    }
    for (const past of (await sentOrders.rows()).filter(isOpen)) {
      const found = await lookFor(past);
      if (!found.ok) return found;
      if (found.value !== null) return { ok: true, value: found.value };
      // Nothing has come of it, and what is bought from now on must not be taken for it.
      if (past.wish !== wish && !isSlow) await sentOrders.forget(past.key, bucket);
    }
    const result = await order(note);
    if (!sent) return result;
    const rereading = readWallet(true);
    if (paidOf(result) !== 'unknown') {
      if (result.ok) await settle(sent, result.value);
      else if (isRefused(result)) await sentOrders.forget(sent.key, bucket);
      return result;
    }
    const isLate = isLateAnswer(result);
    await sentOrders.amend(sent.key, { isLate }, bucket);
    const [found] = await Promise.all([lookFor({ ...sent, isLate }), rereading]);
    return found.ok && found.value !== null ? { ok: true, value: found.value } : result;
  }

  return runOnce(name, () => inOneTab(name, spend));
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

function currentAccount(): SessionIdentityKey {
  return sessionIdentityKey(readSession());
}

function isLateAnswer(result: Result<unknown>): boolean {
  if (result.ok) return false;
  const { transport, status } = result.failure;
  return transport === 'timeout' || GAVE_UP_WAITING.includes(status);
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
