import { numberOf, withoutNone } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { askToChange } from './ask-to-change';
import { CREDITS_PATH } from './credits-path';

// What credits buy. `spendOnce` (`wallet/`) gives these orders: it looks what became of one whose answer got lost.

interface AppPurchase {
  remainingBalance?: number;
}

/** Buys the use of a micro-app for a year. */
export function askAppPurchase(appId: string, priceCredits: number): Promise<Result<AppPurchase>> {
  const body = { app_id: appId, price_credits: priceCredits, subscription_type: 'annual' };
  return askToChange({ path: `${CREDITS_PATH}/purchase-app`, body }, (told) =>
    withoutNone({ remainingBalance: numberOf(told, 'remaining_balance') }),
  );
}

interface VipExchange {
  remainingCredits?: number;
}

/** Turns credits into a month as a member. */
export function askVipExchange(targetTier: string): Promise<Result<VipExchange>> {
  const body = { target_tier: targetTier, duration_months: 1 };
  return askToChange({ path: `${CREDITS_PATH}/exchange-vip`, body }, (told) =>
    withoutNone({ remainingCredits: numberOf(told, 'remaining_credits') }),
  );
}

export async function recordVipUsageReward(
  appId: string,
  creatorUserId: string,
  vipTier = 'plus',
): Promise<boolean> {
  const body = { app_id: appId, creator_user_id: creatorUserId, vip_tier: vipTier };
  return (await askToChange({ path: `${CREDITS_PATH}/record-vip-usage`, body }, () => true)).ok;
}

export async function recordAiCallShareReward(
  appId: string,
  creatorUserId: string,
  aiCreditsCost: number,
): Promise<boolean> {
  const body = { app_id: appId, creator_user_id: creatorUserId, ai_credits_cost: aiCreditsCost };
  return (await askToChange({ path: `${CREDITS_PATH}/record-ai-call-share`, body }, () => true)).ok;
}
