import { numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { type Paid, paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import type { Result } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { askToChange } from './ask-to-change';
import { CREDITS_PATH } from './credits-path';

// What credits buy. `spendOnce` (`wallet/`) gives these orders: it looks what became of one whose answer got lost, and
// has the key under which the server charges once.

type WithoutKey<Order> = Order extends [key: string, ...infer Rest] ? Rest : never;

type Outcome<Bought> =
  ({ success: true } & Bought) | { success: false; paid: Exclude<Paid, 'done'>; error: string };

interface AppPurchase {
  remainingBalance?: number;
}

/** Buys the use of a micro-app. */
export function askAppPurchase(
  idempotencyKey: string,
  appId: string,
  priceCredits: number,
  creatorUserId?: string,
  subscriptionType = 'annual',
): Promise<Result<AppPurchase>> {
  const headers = { 'Idempotency-Key': idempotencyKey };
  const body = {
    app_id: appId,
    price_credits: priceCredits,
    creator_user_id: creatorUserId,
    subscription_type: subscriptionType,
  };
  return askToChange({ path: `${CREDITS_PATH}/purchase-app`, body, headers }, (told) =>
    withoutNone({ remainingBalance: numberOf(told, 'remaining_balance') }),
  );
}

/** For hosts that keep no orders: each call is a new one. @public */
export function purchaseMicroAppWithCredits(
  ...order: WithoutKey<Parameters<typeof askAppPurchase>>
): Promise<Outcome<AppPurchase>> {
  return askAppPurchase(createRequestId(), ...order).then(toOutcome('Purchase request failed'));
}

interface VipExchange {
  remainingCredits?: number;
  vipExpiresAt?: string;
}

/** Turns credits into time as a member. */
export function askVipExchange(
  idempotencyKey: string,
  targetTier: string,
  durationMonths = 1,
): Promise<Result<VipExchange>> {
  const headers = { 'Idempotency-Key': idempotencyKey };
  const body = { target_tier: targetTier, duration_months: durationMonths };
  return askToChange({ path: `${CREDITS_PATH}/exchange-vip`, body, headers }, (told) =>
    withoutNone({
      remainingCredits: numberOf(told, 'remaining_credits'),
      vipExpiresAt: textOf(told, 'vip_expires_at'),
    }),
  );
}

/** For hosts that keep no orders: each call is a new one. @public */
export function exchangeCreditsForVip(
  ...order: WithoutKey<Parameters<typeof askVipExchange>>
): Promise<Outcome<VipExchange>> {
  return askVipExchange(createRequestId(), ...order).then(toOutcome('VIP exchange request failed'));
}

/** For runners of apps that pay their creators. @public */
export async function recordVipUsageReward(
  appId: string,
  creatorUserId: string,
  vipTier = 'plus',
): Promise<boolean> {
  const body = { app_id: appId, creator_user_id: creatorUserId, vip_tier: vipTier };
  return (await askToChange({ path: `${CREDITS_PATH}/record-vip-usage`, body }, () => true)).ok;
}

/** For runners of apps that pay their creators. @public */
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
