/*
 * Draws one tier's card: its name, its ribbon, and the price and bonus for the period shown.
 * usePlanFigures makes the finished strings, or null when the tier has no plan for that period;
 * the card then stays in its place without figures. Being selected and being the user's current
 * tier are separate marks, the first shown by the tier's ground and edge, the second by a tag.
 * Both, like the hold on presses, are decided by the caller.
 */
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { useCurrency } from '@/kernel/hooks';
import { formatPrice } from '@/kernel/i18n/currency-quote';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardRibbon } from '@/kernel/payments/checkout/card-ribbon';
import { effectiveBonus } from '@/kernel/payments/checkout/effective-bonus';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { compactCount, monthOfYear } from './plan-figures';
import { type PaidTier, tierPaint } from './tier-looks';

interface PlanCardProps {
  tier: PaidTier;
  /** The tier's plan of the period that is shown; undefined when it is not sold so. */
  plan: MembershipPlan | undefined;
  /**
   * Picked on the screen, which says nothing about what the user has: a card may be both this and
   * isCurrent.
   */
  isSelected: boolean;
  /** The user is on this tier. */
  isCurrent: boolean;
  /**
   * The hint for screen readers gives the settling hold as the reason, so set this for that reason
   * alone.
   */
  disabled: boolean;
  /**
   * Goes to effectiveBonus, so the bonus on the card is the one for the channel in use.
   */
  isStore: boolean;
  onSelect: () => void;
}

export function PlanCard({
  tier,
  plan,
  isSelected,
  isCurrent,
  disabled,
  isStore,
  onSelect,
}: PlanCardProps) {
  const { picker } = useTexts(CHECKOUT_TEXTS);
  const { hold, tiers } = useTexts(CHECKOUT_TEXTS).plans;
  const isDark = useIsDark();
  const paint = tierPaint(tier, isDark);
  // Called without a condition, even when there is no plan, because it uses hooks.
  const figures = usePlanFigures(plan, isStore);
  const name = tier.toUpperCase();
  // Parts that are missing or false are filtered out before the join. A "pro" tier with no plan
  // that isn't the user's is read as just "PRO". The monthly equivalent of a yearly price is left
  // out of the reading.
  const reading = [name, figures?.price, figures?.bonus, isCurrent && picker.activeCurrent];
  const ink = { color: paint.ink };
  // The useColors() call in the style list below is a hook and must stay out of any condition. The
  // selected look comes after the card's common look, since later styles win.
  return (
    <Touchable
      label={reading.filter(Boolean).join(', ')}
      worded
      hint={disabled ? hold.settlingHold : undefined}
      selected={isSelected}
      disabled={disabled}
      onPress={onSelect}
      repeats
      hitSlop={0}
      style={[
        styles.card,
        cardLook(useColors(), isDark),
        isSelected && { backgroundColor: paint.ground, borderColor: paint.color },
      ]}
      pressedStyle={styles.pressed}
    >
      <View style={styles.words}>
        <View style={styles.line}>
          <AppText selectable={false} style={[styles.name, ink]}>
            {name}
          </AppText>
          {isCurrent && (
            <AppText selectable={false} numberOfLines={1} style={styles.current}>
              {picker.activeCurrent}
            </AppText>
          )}
        </View>
        {figures && (
          <>
            <AppText selectable={false} style={[styles.strong, isSelected && ink]}>
              {figures.price}
            </AppText>
            {figures.month && (
              <AppText selectable={false} size="caption" tone="muted">
                {figures.month}
              </AppText>
            )}
            <AppText
              selectable={false}
              size="caption"
              numberOfLines={1}
              style={[styles.bonus, ink, { backgroundColor: paint.tint }]}
            >
              {figures.bonus}
            </AppText>
          </>
        )}
      </View>
      <CardRibbon text={tiers[tier].badge} color={paint.color} />
    </Touchable>
  );
}

/** "US$299 / yr", "US$24.92 / month", "+14,400 credits" */
function usePlanFigures(plan: MembershipPlan | undefined, isStore: boolean) {
  // These hooks have to run before the return for a missing plan: switching the period can take
  // the plan away from a mounted card, and the number of hooks may not change.
  const { picker, planCard } = useTexts(CHECKOUT_TEXTS);
  const currency = useCurrency();
  const locale = useLocale();
  if (!plan) return null;
  // Decides three things: the unit after the price, whether a monthly equivalent is given, and how
  // the bonus is written. A yearly US$299 gives 299 / 12 = 24.92 a month; for a monthly plan the
  // field is false and the card draws no such line. A yearly bonus of 14,400 is shortened to
  // "1.4万" in Chinese, while a monthly one is written out in full.
  const isYearly = plan.period === 'yearly';
  const bonus = effectiveBonus(plan, isStore);
  return {
    price: `${formatPrice(plan, currency).display} ${isYearly ? planCard.perYear : planCard.perMonth}`,
    month:
      isYearly && interpolate(picker.monthlyEquivalent, { price: monthOfYear(plan, currency) }),
    bonus: interpolate(picker.bonusTag, {
      bonus: isYearly ? compactCount(bonus, locale) : groupCount(bonus),
    }),
  };
}

/**
 * The card lets its children reach over the edge, whereas the two tags clip theirs so that the
 * ground keeps to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: radius.md, overflow: 'visible' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  words: { gap: 2, paddingHorizontal: space.md, paddingTop: space.lg, paddingBottom: space.md },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  name: { fontWeight: '800' },
  current: {
    flexShrink: 1,
    paddingHorizontal: 6,
    borderRadius: radius.pill,
    overflow: 'hidden',
    backgroundColor: '#FBBF24',
    color: '#000',
    fontSize: 11,
    fontWeight: '700',
  },
  strong: { fontWeight: '800' },
  bonus: {
    marginTop: space.xs,
    paddingHorizontal: space.xs,
    paddingVertical: 3,
    borderRadius: radius.sm,
    overflow: 'hidden',
    fontWeight: '700',
    textAlign: 'center',
  },
});
