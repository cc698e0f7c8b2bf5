/*
 * Fetches the user's check-in record and submits a new check-in. Both calls hand askAsUser a
 * reader that opens the envelope and picks the fields one by one, and a null from it makes the
 * whole answer a failure. The record fills gaps with 0 or an empty list, while the reply keeps
 * most of them as null, so that a caller can tell what was left out.
 */
import { askAsUser } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { listOf, numberOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText, isRecord } from '@/kernel/net/values';

/** A day of the calendar: "2026-05-01". */
export type DateKey = string;

export interface CheckinRecord {
  checkedDates: readonly DateKey[];
  lastCheckinDate: DateKey | null;
  /** Days in a row up to the last check-in, as the server counts them. */
  streak: number;
  /** In credits. */
  totalRewards: number;
}

/** The server says which day it was, and what it earned. What it leaves out stays as it was. */
export interface CheckinReply {
  alreadyChecked: boolean;
  checkedDates: readonly DateKey[] | null;
  lastCheckinDate: DateKey | null;
  streak: number | null;
  totalRewards: number | null;
  /**
   * Reward and bonus together, 0 if the answer names neither.
   */
  rewardAmount: number;
  message: string | null;
}

export const CHECKIN_STATUS_PATH = '/api/v1/mobile/checkin/status';
export const CHECKIN_PATH = '/api/v1/mobile/checkin';

const STATUS_TIMEOUT_MS = 5000;
const CHECKIN_TIMEOUT_MS = 8000;

/**
 * Anchored at both ends, so a date with a time behind it doesn't match.
 */
const DATE_KEY = { pattern: /^\d{4}-\d{2}-\d{2}$/ };
const COUNT = { min: 0, whole: true };
const LONGEST_MESSAGE = 256;

export function fetchCheckinStatus(): Promise<Result<CheckinRecord>> {
  const call = { path: CHECKIN_STATUS_PATH, timeoutMs: STATUS_TIMEOUT_MS };
  return askAsUser(call, (body) => {
    const payload = parseMobileEnvelope(body);
    if (!isRecord(payload)) return null;
    return {
      checkedDates: datesOf(payload) ?? [],
      lastCheckinDate: textOf(payload, 'last_checkin_date', DATE_KEY),
      streak: numberOf(payload, 'streak', COUNT) ?? 0,
      totalRewards: numberOf(payload, 'total_rewards', COUNT) ?? 0,
    };
  });
}

export function submitDailyCheckin(): Promise<Result<CheckinReply>> {
  // No date is sent, so the day has to come from the reply.
  const call = { path: CHECKIN_PATH, body: {}, timeoutMs: CHECKIN_TIMEOUT_MS };
  return askAsUser(call, (body) => {
    const payload = parseMobileEnvelope(body);
    if (!isRecord(payload)) return null;
    // Only a real `true` counts. Anything else is taken as a new check-in, which needs a date.
    const alreadyChecked = payload.already_checked === true;
    const lastCheckinDate = textOf(payload, 'last_checkin_date', DATE_KEY);
    // A new check-in that doesn't name its day is unreadable as a whole. If the day was checked
    // before, the date may be missing.
    if (!alreadyChecked && !lastCheckinDate) return null;
    // Each amount falls back to 0 by itself: a reward of 10 without a bonus gives 10 + 0 = 10.
    const creditsOf = (key: string) => numberOf(payload, key, COUNT) ?? 0;
    return {
      alreadyChecked,
      lastCheckinDate,
      checkedDates: datesOf(payload),
      streak: numberOf(payload, 'streak', COUNT),
      totalRewards: numberOf(payload, 'total_rewards', COUNT),
      rewardAmount: creditsOf('reward_amount') + creditsOf('bonus_amount'),
      message: textOf(payload, 'message', { max: LONGEST_MESSAGE }),
    };
  });
}

function datesOf(payload: object): DateKey[] | null {
  // The days are held to the same pattern as the last check-in date.
  return listOf(payload, 'checked_dates', (date) => asText(date, DATE_KEY));
}
