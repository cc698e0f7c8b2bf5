import { numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { type Paid, paidOf } from '@/kernel/net/paid';
import type { Result } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { askToChange } from './ask-to-change';
import { CREDITS_PATH } from './credits-path';

// What credits buy. `spendOnce` (`wallet/`) gives these orders: it looks what became of one whose answer got lost.

type Outcome<Bought> =
  ({ success: true } & Bought) | { success: false; paid: Exclude<Paid, 'done'>; error: string };

interface AppPurchase {
  remainingBalance?: number;
}

/** Buys the use of a micro-app. */
export function askAppPurchase(
  appId: string,
  priceCredits: number,
  creatorUserId?: string,
  subscriptionType = 'annual',
): Promise<Result<AppPurchase>> {
  const body = {
    app_id: appId,
    price_credits: priceCredits,
    creator_user_id: creatorUserId,
    subscription_type: subscriptionType,
  };
  return askToChange({ path: `${CREDITS_PATH}/purchase-app`, body }, (told) =>
    withoutNone({ remainingBalance: numberOf(told, 'remaining_balance') }),
  );
}

export function purchaseMicroAppWithCredits(
  ...order: Parameters<typeof askAppPurchase>
): Promise<Outcome<AppPurchase>> {
  return askAppPurchase(...order).then(toOutcome('Purchase request failed'));
}

interface VipExchange {
  remainingCredits?: number;
  vipExpiresAt?: string;
}

/** Turns credits into time as a member. */
export function askVipExchange(
  targetTier: string,
  durationMonths = 1,
): Promise<Result<VipExchange>> {
  const body = { target_tier: targetTier, duration_months: durationMonths };
  return askToChange({ path: `${CREDITS_PATH}/exchange-vip`, body }, (told) =>
    withoutNone({
      remainingCredits: numberOf(told, 'remaining_credits'),
      vipExpiresAt: textOf(told, 'vip_expires_at'),
    }),
  );
}

export function exchangeCreditsForVip(
  ...order: Parameters<typeof askVipExchange>
): Promise<Outcome<VipExchange>> {
  return askVipExchange(...order).then(toOutcome('VIP exchange request failed'));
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

function toOutcome(unexplained: string) {
  return <Bought extends object>(result: Result<Bought>): Outcome<Bought> => {
    if (result.ok) return { success: true, ...result.value };
    const paid = paidOf(result) === 'refused' ? 'refused' : 'unknown';
    return { success: false, paid, error: serverWords(result.failure) ?? unexplained };
  };
}
