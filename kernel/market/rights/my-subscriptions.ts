import {
  askMySubscriptions,
  type MicroAppSubscription,
} from '@/kernel/bff/credits/app-subscriptions';
import { createAccountValue } from '@/kernel/session/account-value';

const REREAD_AFTER_MS = 60_000;

/** The apps and services that the account has bought for a time. */
export const mySubscriptions = createAccountValue<readonly MicroAppSubscription[]>({
  read: askMySubscriptions,
  guest: [],
  rereadAfterMs: REREAD_AFTER_MS,
});
