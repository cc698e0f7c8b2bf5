/*
 * Reads app subscriptions from the server: a yes or no for one app, and the user's whole list.
 * Each question has one function that keeps a failure visible in its `Result` and a wrapper that
 * flattens it, to false or to an empty list. Rows are read leniently, with defaults for missing
 * fields.
 */
import { ask } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { numberOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { askRows, type RowList, rowText, toRowList } from './credit-rows';
import { CREDITS_PATH } from './credits-path';

/** What the user has subscribed to. Times in seconds since 1970. */
export interface MicroAppSubscription {
  id: string;
  userId: string;
  appId: string;
  subscriptionType: string;
  creditsPaid: number;
  startsAt: number;
  /**
   * 0 also stands for a time that is missing or can't be read.
   */
  expiresAt: number;
  status: string;
  note: string;
  remainingDays: number;
}

export function askIsSubscribed(appId: string): Promise<Result<boolean>> {
  // The id is encoded because it forms one segment of the path; a slash in it would otherwise
  // change the route.
  return ask(`${CREDITS_PATH}/user-subscription/${encodeURIComponent(appId)}`, (body) => {
    const told = unwrapBody(body);
    // A body without a usable record stays null and is no "not subscribed"; a record without the
    // field is one.
    return told && Boolean(told.subscribed);
  });
}

/** For callers to whom a failure is a no. @public */
export function checkUserMicroAppSubscription(appId: string): Promise<boolean> {
  return askIsSubscribed(appId).then(valueOr(false));
}

export function askMySubscriptions(): Promise<Result<MicroAppSubscription[]>> {
  return askRows('my-subscriptions', 'items', readSubscription);
}

/** For callers that need no reason for a failure. @public */
export function fetchMyActiveSubscriptions(): Promise<RowList<MicroAppSubscription>> {
  return askMySubscriptions().then(toRowList);
}

function readSubscription(row: unknown): MicroAppSubscription | null {
  if (!isRecord(row)) return null;
  // `rowText` gives an empty text for a missing field, never null, so the status below needs `||`
  // to become `active`; `??` would leave it empty.
  const text = (key: string) => rowText(row, key);
  const number = (key: string) => numberOf(row, key, { fromText: true }) ?? 0;
  return {
    id: text('id'),
    userId: text('user_id'),
    appId: text('app_id'),
    subscriptionType: text('subscription_type'),
    creditsPaid: number('credits_paid'),
    startsAt: number('starts_at'),
    expiresAt: number('expires_at'),
    status: text('status') || 'active',
    note: text('note'),
    remainingDays: number('remaining_days'),
  };
}
