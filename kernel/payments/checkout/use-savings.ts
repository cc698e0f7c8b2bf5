/*
 * Puts the figures of the membership plans into words, in the user's language and currency: when
 * the held membership renews, and what a plan saves. The sums are done by the plan-savings
 * helpers; here the fitting text is picked, and null means that there is nothing to say.
 */
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { useCurrency } from '@/kernel/hooks';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import {
  monthlyEquivalent,
  yearlySaving,
  yearlySavingPercent,
} from '@/kernel/payments/membership/plan-savings';
import { useRenewalDate } from '@/kernel/payments/membership/use-renewal-date';

interface CheckoutSavings {
  /** Of the membership that the user has: "Renews Jan 1, 2030". */
  heldNote: string | null;
  /** "Save US$49/yr" */
  savingNote: (plan: MembershipPlan) => string | null;
  /** "Save 17%" */
  discountTag: (plan: MembershipPlan) => string | null;
}

/** What a year in one payment is worth, in words. */
export function useCheckoutSavings(
  plans: readonly MembershipPlan[],
  renewsAt: string | null,
): CheckoutSavings {
  const texts = useTexts(MEMBERSHIP_TEXTS);
  const currency = useCurrency();
  const renewal = useRenewalDate(renewsAt, useLocale());
  return {
    heldNote: renewal && texts.renews(renewal),
    savingNote(plan) {
      const saving = yearlySaving(plan, plans, currency);
      if (saving) return texts.saveNote(saving);
      // Without a saving to name, the price per month takes its place, so a note alone doesn't
      // prove that the plan saves anything.
      const month = monthlyEquivalent(plan, currency);
      return month && texts.perMonth(month);
    },
    discountTag(plan) {
      const percent = yearlySavingPercent(plan, plans, currency);
      // Compared with null because a plain truth test would also drop a 0.
      return percent === null ? null : texts.savePercent(percent);
    },
  };
}
