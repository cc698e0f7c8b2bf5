import { ask } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { numberOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { fetchRows, type RowList, wordsOf } from './credit-rows';
import { CREDITS_PATH } from './spend-credits';

/** What the user has subscribed to. Times in seconds since 1970. */
export interface MicroAppSubscription {
  id: string;
  userId: string;
  appId: string;
  subscriptionType: string;
  creditsPaid: number;
  startsAt: number;
  expiresAt: number;
  status: string;
  note: string;
  remainingDays: number;
}

export function checkUserMicroAppSubscription(appId: string): Promise<boolean> {
  const path = `${CREDITS_PATH}/user-subscription/${encodeURIComponent(appId)}`;
  return ask(path, (body) => Boolean(unwrapBody(body)?.subscribed)).then(valueOr(false));
}

export function fetchMyActiveSubscriptions(): Promise<RowList<MicroAppSubscription>> {
  return fetchRows('my-subscriptions', 'items', readSubscription);
}

function readSubscription(row: unknown): MicroAppSubscription | null {
  if (!isRecord(row)) return null;
  const text = (key: string) => wordsOf(row, key);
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
