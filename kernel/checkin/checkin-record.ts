import type { CheckinRecord, CheckinReply, DateKey } from '@/kernel/bff/checkin/daily-checkin';
import { asNumber, isRecord } from '@/kernel/net/values';
import { getTodayDateString, getTomorrowDateString, getYesterdayDateString } from './date-keys';

/** What a check-in is taken to have earned where the server names no amount. */
export const DAILY_CHECKIN_REWARD = 10;

export const NO_CHECKINS: CheckinRecord = {
  checkedDates: [],
  lastCheckinDate: null,
  streak: 0,
  totalRewards: 0,
};

export interface CheckinState {
  record: CheckinRecord;
  checkedToday: boolean;
  /** It is known, or could not be read. */
  isHydrated: boolean;
  /** 0 once a whole day was missed. */
  streak: number;
  totalRewards: number;
}

export function checkinStateOf(
  record: CheckinRecord,
  isHydrated: boolean,
  now: Date,
): CheckinState {
  const { lastCheckinDate: last, streak, totalRewards } = record;
  // A check-in of tomorrow counts too: west of the server, or after a flight there, its day has begun already.
  const checkedToday = last === getTodayDateString(now) || last === getTomorrowDateString(now);
  const goesOn = checkedToday || last === getYesterdayDateString(now);
  return { record, checkedToday, isHydrated, streak: goesOn ? streak : 0, totalRewards };
}

/** The record after a check-in that the server has taken. */
export function withCheckin(before: CheckinRecord, reply: CheckinReply): CheckinRecord {
  const { checkedDates, lastCheckinDate, streak, totalRewards } = reply;
  const held = before.checkedDates;
  const isNew = lastCheckinDate !== null && !held.includes(lastCheckinDate);
  return {
    checkedDates: checkedDates ?? (isNew ? [...held, lastCheckinDate] : held),
    lastCheckinDate,
    streak: streak ?? before.streak,
    totalRewards: totalRewards ?? before.totalRewards,
  };
}

/**
 * What a check-in has earned whose answer got lost, seen by the records before and after it. Null when the server has
 * not taken it.
 */
export function earnedBetween(
  before: CheckinRecord | null,
  after: CheckinRecord | null,
  today: DateKey,
): number | null {
  const last = after?.lastCheckinDate;
  if (!after || !last || last === before?.lastCheckinDate) return null;
  if (!before) return last === today ? DAILY_CHECKIN_REWARD : null;
  const isOneDay = after.checkedDates.length === before.checkedDates.length + 1;
  const earned = after.totalRewards - before.totalRewards;
  return isOneDay && earned > 0 ? earned : DAILY_CHECKIN_REWARD;
}

/** What the device has kept. Each field that is spoilt falls back alone. */
export function parseKeptCheckins(stored: unknown): CheckinRecord {
  if (!isRecord(stored)) return NO_CHECKINS;
  const { checkedDates, lastCheckinDate, streak, totalRewards } = stored;
  const isText = (value: unknown) => typeof value === 'string';
  return {
    checkedDates: Array.isArray(checkedDates) ? checkedDates.filter(isText) : [],
    lastCheckinDate: isText(lastCheckinDate) ? lastCheckinDate : null,
    streak: asNumber(streak, { min: 0 }) ?? 0,
    totalRewards: asNumber(totalRewards, { min: 0 }) ?? 0,
  };
}
