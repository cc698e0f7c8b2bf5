/*
 * Shows the hosting plans as cards, with the creation cost and the user's balance above them. The
 * selector holds no choice of its own: a press hands the plan's id to the parent, whose
 * selectedPlan then marks the card. A card takes its name and description from the texts by plan
 * id, and its icon, colour, badge and price from the kind of plan.
 */
import { StyleSheet, View } from 'react-native';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { creditsToUsd } from '@/kernel/wallet/economy/conversions';
import {
  MICROAPP_DEV_CREATION_COST_CREDITS as DEV_COST,
  type HostingPlan,
  PRIVATE_HOSTING_PLANS,
} from '@/kernel/wallet/economy/hosting-plans';

interface DevHostingSelectorProps {
  selectedPlan: string;
  onSelectPlan: (planId: string) => void;
  /** Null while it is not known. */
  userBalance: number | null;
}

type PlanId = keyof (typeof DEVELOPER_TEXTS)['english']['hosting']['plans'];

const GREEN = '#10B981';
const VIOLET = '#8B5CF6';

/** Who may use the new app, and what that costs its maker. */
export function DevHostingSelector({
  selectedPlan,
  onSelectPlan,
  userBalance,
}: DevHostingSelectorProps) {
  const texts = useTexts(DEVELOPER_TEXTS).hosting;
  // The cost of creation alone, without the hosting credits of a plan. Dollars always have two
  // decimals: 500 credits would read $5.00.
  const cost = { credits: DEV_COST, usd: `$${creditsToUsd(DEV_COST).toFixed(2)}` };
  // The dash is for an unknown balance only, so that a balance of 0 still reads as 0.
  const balance = userBalance === null ? '—' : groupCount(userBalance);
  return (
    <AppSection flush title={texts.title}>
      <View style={styles.cost}>
        <AppText size="caption" tone="accent" style={styles.strong}>
          {interpolate(texts.devCost, cost)}
        </AppText>
        <AppText size="caption" tone="muted">
          {interpolate(texts.balance, { balance })}
        </AppText>
      </View>
      {PRIVATE_HOSTING_PLANS.map((plan) => (
        <PlanCard
          key={plan.id}
          plan={plan}
          isSelected={plan.id === selectedPlan}
          onPress={() => onSelectPlan(plan.id)}
        />
      ))}
    </AppSection>
  );
}

interface PlanCardProps {
  plan: HostingPlan;
  isSelected: boolean;
  onPress: () => void;
}

function PlanCard({ plan, isSelected, onPress }: PlanCardProps) {
  const texts = useTexts(DEVELOPER_TEXTS).hosting;
  const colors = useColors();
  const isDark = useIsDark();
  // The tint stays behind in kind because it may be missing; the accent that takes its place comes
  // from a hook, which kindOf cannot call.
  const { icon, badge, price, ...kind } = kindOf(plan, texts);
  const tint = kind.tint ?? colors.accent;
  // A new plan needs texts under its id first: the cast keeps the compiler quiet, and taking a
  // name from undefined would throw.
  const { name, description } = texts.plans[plan.id as PlanId];
  const ink = tagInk(tint, isDark);
  // The label joins the card's texts for screen readers, and filter(Boolean) drops a missing badge
  // so that no stray comma is left. The colours of a selected card come last in the style list, so
  // they win over the card look.
  return (
    <Touchable
      role="radio"
      label={[name, price, badge, description].filter(Boolean).join(', ')}
      selected={isSelected}
      onPress={onPress}
      repeats
      style={[
        styles.card,
        cardLook(colors, isDark),
        isSelected && { borderColor: tint, backgroundColor: colorAlpha(tint, 0.1) },
      ]}
    >
      <View style={styles.head}>
        <AppIcon name={icon} size={14} color={isSelected ? ink : colors.textMuted} />
        <AppText selectable={false} style={styles.name}>
          {name}
        </AppText>
        <AppText selectable={false} size="caption" style={[styles.strong, { color: ink }]}>
          {price}
        </AppText>
      </View>
      {badge && (
        <AppText selectable={false} size="caption" style={[styles.strong, { color: ink }]}>
          {badge}
        </AppText>
      )}
      <AppText selectable={false} size="caption" tone="muted">
        {description}
      </AppText>
    </Touchable>
  );
}

interface PlanKind {
  icon: AppIconName;
  /** Without one it has the accent. */
  tint?: string;
  badge?: string;
  price: string;
}

/**
 * The order of the checks matters: a public shared plan is settled before its period is looked at,
 * and whatever is neither that nor yearly is priced as monthly.
 */
function kindOf(
  { isPublicShared, period, credits }: HostingPlan,
  texts: (typeof DEVELOPER_TEXTS)['english']['hosting'],
): PlanKind {
  if (isPublicShared) {
    return { icon: 'share', tint: GREEN, badge: texts.recFreeBadge, price: texts.planFree };
  }
  if (period === 'yearly') {
    // The yearly price is a fixed text, so a change of the plan's credits does not show here
    // unless the text changes too.
    return { icon: 'spark', tint: VIOLET, badge: texts.recYearlyBadge, price: texts.planYearly };
  }
  const price = interpolate(texts.planMonthly, { credits: groupCount(credits) });
  return { icon: 'shield', price };
}

const styles = StyleSheet.create({
  cost: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: space.sm },
  card: { gap: space.xs, padding: space.md, borderRadius: radius.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flex: 1, fontWeight: '700' },
  strong: { fontWeight: '700' },
});
