import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { useSession } from '@/kernel/hooks';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { storePurchases } from '@/kernel/payments/store/plan-change';
import { useValue } from '@/kernel/signals/use-value';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { waitingFor } from './held-plans';
import { useRenewalDate } from './use-renewal-date';

/** Why a plan can't be bought now: "MAX runs until Jan 1, 2030. …"; null for one that can. */
export function useWaitingNote(): (plan: MembershipPlan) => string | null {
  const { runsUntil } = useTexts(MEMBERSHIP_TEXTS);
  const wallet = useWalletBalance();
  const isGuest = useSession().kind !== 'signed-in';
  const listed = useValue(storePurchases);
  const renewal = useRenewalDate(wallet.membershipRenewsAt, useLocale());
  return (plan) => {
    const tier = waitingFor(plan, wallet, isGuest, listed);
    // Of what the phone's store has renewed, nobody here knows the end.
    const end = tier === wallet.membershipTier ? renewal : null;
    return tier && runsUntil(tier.toUpperCase(), end ?? '');
  };
}
