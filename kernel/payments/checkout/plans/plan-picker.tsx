/*
 * Draws the membership choice of the checkout: a period switch, a heading with a coloured tag, a
 * card for each shown tier, the caller's children and the perks of the chosen plan. The choice
 * itself isn't held here: a plan id comes in, tier and period are read off that plan, and presses
 * go out through the two callbacks. Nothing looks different after a press until the parent passes
 * another plan id.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardGrid } from '@/kernel/payments/checkout/card-grid';
import { useCheckoutSavings } from '@/kernel/payments/checkout/use-savings';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { Heading } from '@/kernel/ui/layout/heading';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { PeriodSwitch } from './period-switch';
import { PlanCard } from './plan-card';
import { shownTiers } from './plan-figures';
import { PlanPerks } from './plan-perks';
import { type PaidTier, TIER_LOOKS } from './tier-looks';

interface CheckoutVipPickerProps {
  plans: readonly MembershipPlan[];
  selectedPlanId: string;
  /** A payment runs. */
  locked: boolean;
  /** It is bought through the phone's store. */
  isStore: boolean;
  onSelectPeriod: (period: MembershipPlan['period']) => void;
  onSelectTier: (tier: PaidTier) => void;
  /** Stands below the prices. */
  children: ReactNode;
}

/** The tiers side by side, by the year or by the month, and what the chosen one brings. */
export function CheckoutVipPicker({
  plans,
  selectedPlanId,
  locked,
  isStore,
  onSelectPeriod,
  onSelectTier,
  children,
}: CheckoutVipPickerProps) {
  const { picker } = useTexts(CHECKOUT_TEXTS);
  const { membershipTier, membershipRenewsAt } = useWalletBalance();
  // The note is about the membership that the user has, so the perks get it only while the chosen
  // tier is the held one. The period isn't compared.
  const { heldNote, discountTag } = useCheckoutSavings(plans, membershipRenewsAt);
  const stack = useStacking();
  const chosen = plans.find(({ id }) => id === selectedPlanId);
  // Tier and period come from one plan, so the switch and the highlighted card can't disagree.
  // While no plan has the id, pro by the year stands in for display only: the chosen plan stays
  // undefined, and the perks are left out.
  const { tier: chosenTier, period } = chosen ?? { tier: 'pro', period: 'yearly' };
  const isYearly = period === 'yearly';
  // Undefined when the tier isn't sold for that period, and the card is then given no plan.
  const planOf = (tier: PaidTier, by: MembershipPlan['period']) =>
    plans.find((plan) => plan.tier === tier && plan.period === by);
  // Looked up by the year even while months are shown, so that the switch can name the discount of
  // the present tier before the user changes over. If there is no such plan, or no percentage for
  // it, the general discount text is shown instead.
  const yearly = planOf(chosenTier, 'yearly');
  return (
    <View style={styles.picker}>
      <PeriodSwitch
        period={period}
        tier={chosenTier}
        discount={(yearly && discountTag(yearly)) ?? picker.yearlyDiscount}
        disabled={locked}
        onSelect={onSelectPeriod}
      />
      <View style={[styles.head, stack.row]}>
        <Heading style={styles.title}>
          <AppText style={styles.strong}>{picker.sectionTitle}</AppText>
        </Heading>
        <View style={styles.tag}>
          <FeedTag
            text={isYearly ? picker.promoYearlyTag : picker.promoMonthlyTag}
            color={TIER_LOOKS[chosenTier].color}
          />
        </View>
      </View>
      <CardGrid columns={2}>
        {shownTiers(plans).map((tier) => (
          <PlanCard
            key={tier}
            tier={tier}
            plan={planOf(tier, period)}
            isSelected={tier === chosenTier}
            isCurrent={tier === membershipTier}
            disabled={locked}
            isStore={isStore}
            onSelect={() => onSelectTier(tier)}
          />
        ))}
      </CardGrid>
      {children}
      {chosen && (
        <PlanPerks
          plan={chosen}
          isStore={isStore}
          note={chosenTier === membershipTier ? heldNote : null}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: space.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1 },
  tag: { marginStart: 'auto' },
  strong: { fontWeight: '700' },
});
