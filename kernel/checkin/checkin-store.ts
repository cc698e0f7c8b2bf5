import { type CheckinRecord, fetchCheckinStatus } from '@/kernel/bff/checkin/daily-checkin';
import { parseJson } from '@/kernel/net/parse-json';
import type { Result } from '@/kernel/net/result';
import { createAccountValue } from '@/kernel/session/account-value';
import { sessionUserId } from '@/kernel/session/session-store';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  type CheckinState,
  checkinStateOf,
  earnedBetween,
  NO_CHECKINS,
  parseKeptCheckins,
} from './checkin-record';
import { getTodayDateString } from './date-keys';
import { tellReward } from './tell-reward';

/** A check-in whose answer got lost, and what was known before it. */
interface Doubt {
  userId: string;
  before: CheckinRecord | null;
}

const REREAD_AFTER_MS = 2000;

let doubt: Doubt | null = null;

/** The days on which the account has checked in. Where no answer comes the device's copy stands in. */
export const checkinStore = createAccountValue<CheckinRecord>({
  read: readCheckins,
  guest: NO_CHECKINS,
  rereadAfterMs: REREAD_AFTER_MS,
});

/** For hosts that know of a check-in elsewhere. @public */
export async function hydrateCheckinRecord(): Promise<CheckinState> {
  const { value } = await checkinStore.load(true);
  return checkinStateOf(value ?? NO_CHECKINS, true, new Date());
}

export function keepCheckins(userId: string, record: CheckinRecord): void {
  void setKv(keyOf(userId), JSON.stringify(record));
}

/**
 * Notes a check-in whose answer got lost. The next read finds out what became of it, and tells the user of the reward.
 */
export function noteLostCheckin(lost: Doubt): void {
  doubt = lost;
}

/**
 * Hands over a lost check-in. Whoever takes it finds out what became of it in place of the next read, so that the
 * reward is told once.
 */
export function takeLostCheckin(userId: string): Doubt | null {
  if (doubt?.userId !== userId) return null;
  const lost = doubt;
  doubt = null;
  return lost;
}

async function readCheckins(): Promise<Result<CheckinRecord>> {
  const userId = sessionUserId();
  const answer = await fetchCheckinStatus();
  if (!userId || sessionUserId() !== userId) return answer;
  if (answer.ok) {
    keepCheckins(userId, answer.value);
    tellLostReward(userId, answer.value);
    return answer;
  }
  const kept = await getKv(keyOf(userId));
  return kept === null ? answer : { ok: true, value: parseKeptCheckins(parseJson(kept)) };
}

function tellLostReward(userId: string, after: CheckinRecord): void {
  const lost = takeLostCheckin(userId);
  const earned = lost && earnedBetween(lost.before, after, getTodayDateString());
  if (earned === null) return;
  void walletStore.hydrateCompute(true);
  tellReward(earned);
}

function keyOf(userId: string): string {
  return `checkin:record:${userId}`;
}
