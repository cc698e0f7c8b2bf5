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
import { findSentOrder, forgetSentOrder, noteSentOrder, type SentOrder } from './sent-orders';
import { walletStore } from './wallet-store';

/** The orders that run, by their `orderName`. */
const running = new Map<string, Promise<unknown>>();
/** The names of the orders that run. */
export const runningOrders = createCell<ReadonlySet<string>>(new Set());

/** A server that is slow to answer has carried out the order by then, or never will. */
const LATEST_MS = 60_000;
const GAVE_UP_WAITING = [408, 504];

const UNREACHED: Failure = { reason: 'offline', status: 0, error: 'network' };
/** How an order fails when its account is not signed in any more. */
export const SIGNED_OUT: Failure = { reason: 'signed-out', status: 0, error: 'http' };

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
  /** Reads anew whether the account has got it since then: null for no. */
  find(before: JsonRecord, sentAt: number): Promise<Result<T | null>>;
}

/**
 * Orders something that the server charges for. Whoever orders the same while it runs, in another tab too, gets the same
 * outcome and pays nothing; `useIsSpending` tells that it runs.
 *
 * It begins once balance and tier are known, on which the price may hang: without them nothing is sent. When the
 * answer gets lost, `find` tells whether the order was carried out. Until it can, nobody pays for the same again, also
 * after the app has ended.
 */
export function spendOnce<T>({ key, wish, order, find }: Purchase<T>): Promise<Result<T>> {
  const name = orderName(currentAccount(), key);
  const bucket = workspaceCacheBucket();
  const askedAt = Date.now();
  let earlier = null as SentOrder | null;
  let sent = null as SentOrder | null;
  const isOurs = () => name === orderName(currentAccount(), key);

  async function note(before: JsonRecord = {}): Promise<string> {
    const isSame = earlier?.doneAt === null && earlier.wish === wish;
    const idempotencyKey = (isSame && earlier?.idempotencyKey) || createRequestId();
    sent = { key, wish, idempotencyKey, before, sentAt: Date.now(), doneAt: null };
    await noteSentOrder(sent, bucket);
    return idempotencyKey;
  }

  async function lookAgain(past: SentOrder): Promise<Result<T | null>> {
    const found = await find(past.before, past.sentAt);
    // Another account is signed in by now. What that one has says nothing about this order.
    if (!isOurs()) return { ok: false, failure: SIGNED_OUT };
    // The order may still be carried out, and whoever orders again meanwhile would pay for both.
    const isAwaited = past.isLate && msSince(past.sentAt) < LATEST_MS;
    if (found.ok && found.value === null && isAwaited) return { ok: false, failure: UNREACHED };
    if (!found.ok) return found;
    const isFound = found.value !== null;
    await noteSentOrder(isFound ? done(past) : { ...past, isMissing: true }, bucket);
    return found;
  }

  async function spend(): Promise<Result<T>> {
    await readWallet();
    if (!isOurs()) return { ok: false, failure: SIGNED_OUT };
    const { computeBalance, membershipSource } = walletStore.getState();
    if (computeBalance === null || membershipSource === 'ready') {
      return { ok: false, failure: UNREACHED };
    }
    earlier = await findSentOrder(key, askedAt);
    if (earlier && !earlier.isMissing) {
      const found = await lookAgain(earlier);
      if (!found.ok) return found;
      if (found.value !== null) return { ok: true, value: found.value };
    }
    const result = await order(note);
    if (!sent) return result;
    const rereading = readWallet(true);
    if (paidOf(result) !== 'unknown') {
      await (result.ok ? noteSentOrder(done(sent), bucket) : forgetSentOrder(key, bucket));
      return result;
    }
    if (isLateAnswer(result)) {
      sent = { ...sent, isLate: true };
      await noteSentOrder(sent, bucket);
    }
    const [found] = await Promise.all([lookAgain(sent), rereading]);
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

function done(order: SentOrder): SentOrder {
  return { ...order, doneAt: Date.now() };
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
    tellRunning();
  });
  running.set(name, run);
  tellRunning();
  return run;
}

function tellRunning(): void {
  runningOrders.set(new Set(running.keys()));
}
