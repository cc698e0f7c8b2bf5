import type { CreatorEarnings } from '@/kernel/bff/credits/creator-earnings';
import { askVipExchange } from '@/kernel/bff/credits/spend-credits';
import type { MembershipTier } from '@/kernel/bff/membership';
import { MEMBERSHIP_TIER_RANK } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { numberOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import type { PurchaseKind } from '@/kernel/wallet/purchase-orders';
import { SIGNED_OUT } from '@/kernel/wallet/spend-failures';
import { spendOnce } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { VIP_EXCHANGE_TIERS, type VipExchangeTier } from './exchange-tiers';
import { myEarnings } from './my-earnings';

/**
 * "short": less has been earned than it costs; "lower": the user has a higher membership, which it would take the place
 * of; "unread": nobody knows. Then nothing was sent.
 */
type ExchangeOutcome =
  | { kind: 'exchanged'; option: VipExchangeTier }
  | { kind: 'short'; available: number }
  | { kind: 'lower'; held: MembershipTier }
  | { kind: 'unread' };

/** One at a time, whichever tier: what was earned is one purse. */
export const EXCHANGE_KEY = 'vip-exchange';

export const EXCHANGE: PurchaseKind<ExchangeOutcome> = {
  async find({ before }) {
    const { value, failure } = await myEarnings.load(true);
    if (failure) return { ok: false, failure };
    const ordered = VIP_EXCHANGE_TIERS.find(({ tier }) => tier === textOf(before, 'tier'));
    const spent = numberOf(before, 'spent');
    const isDone = value && spent !== null && isExchanged(spent, value);
    return { ok: true, value: ordered && isDone ? { kind: 'exchanged', option: ordered } : null };
  },
};

/** Turns what was earned into a month of membership. */
export function exchangeEarnings(option: VipExchangeTier): Promise<Result<ExchangeOutcome>> {
  const bucket = workspaceCacheBucket();
  const { value: shown } = myEarnings.get();
  return spendOnce<ExchangeOutcome>({
    ...EXCHANGE,
    key: EXCHANGE_KEY,
    wish: option.tier,
    needsTier: true,
    async order(note) {
      const [{ value, failure }] = await Promise.all([
        myEarnings.load(true),
        walletStore.hydrateMembership(true),
      ]);
      if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
      if (failure || value === null) return { ok: true, value: { kind: 'unread' } };
      const { membershipTier: held } = walletStore.get();
      const available = value.availableBalance;
      // Another tab was faster, and this one had not heard of it.
      if (shown && isExchanged(spentOf(shown), value)) {
        const done = VIP_EXCHANGE_TIERS.find(({ tier }) => tier === held) ?? option;
        return { ok: true, value: { kind: 'exchanged', option: done } };
      }
      if (isStepDown(option, held)) return { ok: true, value: { kind: 'lower', held } };
      if (available < option.cost) return { ok: true, value: { kind: 'short', available } };
      const idempotencyKey = await note({ tier: option.tier, spent: spentOf(value) });
      const result = await askVipExchange(idempotencyKey, option.tier);
      if (!result.ok) return result;
      const { remainingCredits } = result.value;
      if (remainingCredits !== undefined && stillCurrentWorkspace(bucket)) {
        myEarnings.change((earned) => ({ ...earned, availableBalance: remainingCredits }));
      }
      return { ok: true, value: { kind: 'exchanged', option } };
    },
  });
}

/** What was exchanged so far. What is left can't be compared: the apps may have earned as much again since. */
function spentOf({ totalEarnedCredits, availableBalance }: CreatorEarnings): number {
  return totalEarnedCredits - availableBalance;
}

function isExchanged(spentBefore: number, now: CreatorEarnings): boolean {
  return spentOf(now) - spentBefore >= VIP_EXCHANGE_TIERS[0].cost;
}

export function isStepDown({ tier }: VipExchangeTier, held: MembershipTier): boolean {
  return MEMBERSHIP_TIER_RANK[tier] < MEMBERSHIP_TIER_RANK[held];
}
