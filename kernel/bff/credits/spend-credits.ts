import { ask, type Call } from '@/kernel/net/ask';
import { isDeniedClaim, unwrapBody } from '@/kernel/net/envelope';
import { numberOf, textOf } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

export const CREDITS_PATH = '/api/v1/lumekit/credits';

/**
 * For calls that change something: what the answer carries, or null when it is a refusal. An empty answer is none;
 * one that says "no" is, whatever its status.
 */
export async function spend(call: Call): Promise<JsonRecord | null> {
  const result = await ask(call, (body) => {
    const says = [body, isRecord(body) ? body.data : null].filter(isRecord);
    return says.some(isDeniedClaim) ? null : { told: unwrapBody(body) ?? {} };
  });
  return result.ok ? result.value.told : null;
}

export type PurchaseOutcome =
  { success: true; remainingBalance?: number } | { success: false; error: string };

export async function purchaseMicroAppWithCredits(
  appId: string,
  priceCredits: number,
  creatorUserId?: string,
  subscriptionType = 'annual',
): Promise<PurchaseOutcome> {
  const told = await spend({
    path: `${CREDITS_PATH}/purchase-app`,
    body: {
      app_id: appId,
      price_credits: priceCredits,
      creator_user_id: creatorUserId,
      subscription_type: subscriptionType,
    },
  });
  if (!told) return { success: false, error: 'Purchase request failed' };
  const remainingBalance = numberOf(told, 'remaining_balance');
  return { success: true, ...(remainingBalance !== null && { remainingBalance }) };
}

export type ExchangeOutcome =
  | { success: true; remainingCredits?: number; vipExpiresAt?: string }
  | { success: false; error: string };

/** Turns credits into time as a member. */
export async function exchangeCreditsForVip(
  targetTier: string,
  durationMonths = 1,
): Promise<ExchangeOutcome> {
  const told = await spend({
    path: `${CREDITS_PATH}/exchange-vip`,
    body: { target_tier: targetTier, duration_months: durationMonths },
  });
  if (!told) return { success: false, error: 'VIP exchange request failed' };
  const remainingCredits = numberOf(told, 'remaining_credits');
  const vipExpiresAt = textOf(told, 'vip_expires_at');
  return {
    success: true,
    ...(remainingCredits !== null && { remainingCredits }),
    ...(vipExpiresAt !== null && { vipExpiresAt }),
  };
}

export async function recordVipUsageReward(
  appId: string,
  creatorUserId: string,
  vipTier = 'plus',
): Promise<boolean> {
  const body = { app_id: appId, creator_user_id: creatorUserId, vip_tier: vipTier };
  return (await spend({ path: `${CREDITS_PATH}/record-vip-usage`, body })) !== null;
}

export async function recordAiCallShareReward(
  appId: string,
  creatorUserId: string,
  aiCreditsCost: number,
): Promise<boolean> {
  const body = { app_id: appId, creator_user_id: creatorUserId, ai_credits_cost: aiCreditsCost };
  return (await spend({ path: `${CREDITS_PATH}/record-ai-call-share`, body })) !== null;
}
