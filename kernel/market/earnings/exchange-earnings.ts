import type { CreatorEarnings } from '@/kernel/bff/credits/creator-earnings';
import { askVipExchange } from '@/kernel/bff/credits/spend-credits';
import type { MembershipTier } from '@/kernel/bff/membership';
import { MEMBERSHIP_TIER_RANK } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { numberOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type PurchaseKind, spendOnce, UNREAD } from '@/kernel/wallet/spend-once';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { VIP_EXCHANGE_TIERS, type VipExchangeTier } from './exchange-tiers';
import { myEarnings } from './my-earnings';

/**
 * "short": less has been earned than it costs; "lower": the user has a higher membership, which it would take the place
 * of. Then nothing was sent.
 */
type ExchangeOutcome =
  | { kind: 'exchanged'; option: VipExchangeTier }
  | { kind: 'short'; available: number }
  | { kind: 'lower'; held: MembershipTier };

/** One at a time, whichever tier: what was earned is one purse. */
export const EXCHANGE_KEY = 'vip-exchange';

export const EXCHANGE: PurchaseKind<ExchangeOutcome> = {
  async find({ before }) {
    const { value, failure } = await myEarnings.load(true);
    if (failure) return { ok: false, failure };
    const ordered = VIP_EXCHANGE_TIERS.find(({ tier }) => tier === textOf(before, 'tier'));
    const spent = numberOf(before, 'spent');
    const isDone = value && spent !== null && spentOf(value) - spent >= VIP_EXCHANGE_TIERS[0].cost;
    return ordered && isDone ? { ok: true, value: { kind: 'exchanged', option: ordered } } : null;
  },
  tellLate: (_, outcome) => outcome.kind === 'exchanged' && tellExchanged(outcome.option),
};

export function tellExchanged({ name }: VipExchangeTier): void {
  showToast(interpolate(textsNow(CREATOR_EARNINGS_TEXTS).exchangeSuccess, { name }));
}

/** Turns what was earned into a month of membership. */
export function exchangeEarnings(option: VipExchangeTier): Promise<Result<ExchangeOutcome>> {
  const { value: shown } = myEarnings.get();
  return spendOnce<ExchangeOutcome>({
    ...EXCHANGE,
    key: EXCHANGE_KEY,
    async prepare() {
      const [{ value, failure }] = await Promise.all([
        myEarnings.load(true),
        walletStore.hydrateMembership(true),
      ]);
      const { membershipTier: held, membershipSource } = walletStore.get();
      if (failure || !value || membershipSource === 'ready') return { ok: false, failure: UNREAD };
      const available = value.availableBalance;
      // Another tab was faster, and this one had not heard of it.
      if (shown && spentOf(value) - spentOf(shown) >= VIP_EXCHANGE_TIERS[0].cost) {
        const done = VIP_EXCHANGE_TIERS.find(({ tier }) => tier === held) ?? option;
        return { ok: true, value: { kind: 'exchanged', option: done } };
      }
      if (isStepDown(option, held)) return { ok: true, value: { kind: 'lower', held } };
      if (available < option.cost) return { ok: true, value: { kind: 'short', available } };
      return { before: { tier: option.tier, spent: spentOf(value) } };
    },
    async send(idempotencyKey) {
      // The next press compares what it finds with what was known here.
      const note = inThisWorkspace((left?: number) =>
        myEarnings.change((earned) => ({
          ...earned,
          availableBalance: left ?? earned.availableBalance - option.cost,
        })),
      );
      const result = await askVipExchange(idempotencyKey, option.tier);
      if (!result.ok) return result;
      note(result.value.remainingCredits);
      return { ok: true, value: { kind: 'exchanged', option } };
    },
  });
}

/** What was exchanged so far. What is left can't be compared: the apps may have earned as much again since. */
function spentOf({ totalEarnedCredits, availableBalance }: CreatorEarnings): number {
  return totalEarnedCredits - availableBalance;
}

export function isStepDown({ tier }: VipExchangeTier, held: MembershipTier): boolean {
  return MEMBERSHIP_TIER_RANK[tier] < MEMBERSHIP_TIER_RANK[held];
}
