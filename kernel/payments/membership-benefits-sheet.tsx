/*
 * Lays out the free tier and the plans of one period as cards, and leads from a card to the
 * checkout. The period comes from a cell shared with the rest of the membership code, so the
 * switch and the yearly pitch both write to it and the list follows. Every plan card reads the
 * wallet and the catalogue for itself and works out whether its plan is held, has to wait or can
 * be bought. Below the cards stand the errands with the phone's store, where there are any.
 */
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { useCurrency } from '@/kernel/hooks';
import { formatPrice } from '@/kernel/i18n/currency-quote';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { openAuth, openVip } from '@/kernel/surfaces/chrome/chrome-sheets';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useTierRecheck } from '@/kernel/wallet/use-recheck';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { choosePeriod, chosenPeriod, type Period } from './membership/chosen-period';
import { holdsPlan, mayHoldSubscription } from './membership/held-plans';
import { ManageSubscriptionAction } from './membership/manage-subscription';
import {
  bestYearlySaving,
  monthlyEquivalent,
  yearlySaving,
  yearlySavingPercent,
} from './membership/plan-savings';
import { canManageSubscription } from './membership/subscription-centre';
import { MembershipTierCard } from './membership/tier-card';
import { MembershipTierNote } from './membership/tier-note';
import { reachableTiers, tierActionLabel } from './membership/tier-offers';
import { useRenewalDate } from './membership/use-renewal-date';
import { useWaitingNote } from './membership/use-waiting-note';
import { payLabel } from './orders/order-item';
import { CheckoutRestoreAction } from './restore/restore-action';
import { payHere } from './store/can-pay-here';
import { usePayCatalog } from './use-pay-catalog';

/** The body of the benefits sheet: the tiers side by side, before one buys. */
export function MembershipBenefitsSheet() {
  const texts = useTexts(MEMBERSHIP_TEXTS);
  const { shell } = useTexts();
  const currency = useCurrency();
  const wallet = useWalletBalance();
  const { plans } = usePayCatalog();
  const recheck = useTierRecheck();
  const chosen = useValue(chosenPeriod);

  // It follows the membership until the user has chosen.
  const period = chosen ?? (wallet.membershipPeriod === 'yearly' ? 'yearly' : 'monthly');
  // While the source is 'ready' the tier is not known yet. The held tier is then null rather than
  // 'free', so that the basic card is not marked as the user's own too early.
  const isKnown = wallet.membershipSource !== 'ready';
  const heldTier = isKnown ? wallet.membershipTier : null;
  // Stricter than the period above: only a live membership counts as yearly here. Somebody who
  // pays by the year gets no pitch, even after switching the list to monthly.
  const isYearly = wallet.membershipSource === 'live' && wallet.membershipPeriod === 'yearly';
  // The saving is sought among the tiers that are no step down from the held one. bestYearlySaving
  // looks up the monthly counterpart in the very list it is given, so that list must keep both
  // periods; passing only the visible plans would leave nothing to compare.
  const pitch =
    period === 'yearly' || isYearly
      ? null
      : bestYearlySaving(reachableTiers(plans, heldTier), currency);

  return (
    <View style={styles.sheet}>
      <AppSegmented<Period>
        label={shell.vip}
        options={[
          { id: 'monthly', label: texts.monthly },
          { id: 'yearly', label: texts.yearly },
        ]}
        value={period}
        onChange={choosePeriod}
      />
      <MembershipTierNote {...recheck} />
      {pitch && (
        <Touchable label={texts.yearlyPitch(pitch)} onPress={() => choosePeriod('yearly')}>
          <AppText size="caption" tone="accent" selectable={false} style={styles.pitch}>
            {texts.yearlyPitch(pitch)}
          </AppText>
        </Touchable>
      )}
      <MembershipTierCard
        title={texts.basic}
        body={texts.basicBody}
        features={texts.basicFeatures}
        active={heldTier === 'free'}
      />
      {plans
        .filter((plan) => plan.period === period)
        .map((plan) => (
          <PlanCard key={plan.id} plan={plan} />
        ))}
      <StoreActions />
    </View>
  );
}

/**
 * Takes the full catalogue besides its own plan, because a yearly plan is measured against the
 * monthly one of the same tier, which the sheet has filtered out of view. A plan that is held or
 * has to wait gets no button.
 */
function PlanCard({ plan }: { plan: MembershipPlan }) {
  const texts = useTexts(MEMBERSHIP_TEXTS);
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const locale = useLocale();
  const currency = useCurrency();
  const unit = useTaskPricing().getCreditUnitName(locale);
  const wallet = useWalletBalance();
  const { plans } = usePayCatalog();
  // Null for a date that is missing, unreadable or over; the card of a held plan then simply has
  // no renewal note.
  const renewal = useRenewalDate(wallet.membershipRenewsAt, locale);

  // A key that has no label is dropped, so that no tick stands beside an empty line.
  const features = plan.featureKeys.map((key) => payLabel(pay, key)).filter(Boolean);
  // Grouped the way it is displayed, as in "5,500", because this same text is searched for in the
  // features. If none contains it, the bonus is spelled out in the body instead.
  const bonus = groupCount(plan.bonusCredits);
  const isHeld = holdsPlan(plan, wallet);
  // A text here means that the plan cannot be bought yet: it takes the place of the renewal note
  // and removes the button.
  const waits = useWaitingNote()(plan);
  const renews = isHeld && renewal ? texts.renews(renewal) : null;
  const heldTier = wallet.membershipSource === 'ready' ? null : wallet.membershipTier;
  // May be null while there is a saving, as percentages below 10 are held back. For 99 dollars
  // against 12 × 9.9 = 118.8, the tag says 17 and the line below it US$19.8.
  const percent = yearlySavingPercent(plan, plans, currency);
  const saving = yearlySaving(plan, plans, currency);
  // Shown only when a yearly plan saves nothing; for a monthly plan this is null as well, and the
  // line stays away.
  const perMonth = monthlyEquivalent(plan, currency);
  return (
    <MembershipTierCard
      title={payLabel(pay, plan.titleKey)}
      price={formatPrice(plan, currency).display}
      // Most plans name it among what they bring.
      body={
        features.some((feature) => feature.includes(bonus))
          ? undefined
          : `${pay.bonusPrefix} ${bonus} ${unit}`
      }
      features={features}
      active={isHeld}
      tag={percent === null ? null : texts.savePercent(percent)}
      saving={saving ? texts.saveNote(saving) : perMonth && texts.perMonth(perMonth)}
      note={waits ?? renews}
      action={
        isHeld || waits
          ? undefined
          : {
              label: tierActionLabel(plan, heldTier, texts),
              isMain: plan.popular,
              // Hands the plan's id on to the checkout. The chosen period stays in its cell
              // meanwhile, so the list is unchanged for a user who comes back without closing the
              // sheets.
              press: () => openVip(plan.id),
            }
      }
    />
  );
}

function StoreActions() {
  const wallet = useWalletBalance();
  const { plans } = usePayCatalog();
  const { restore } = useValue(payHere);
  // An unknown membership counts as one that may exist, so the way to cancel is not hidden while
  // the wallet is loading. The device must also have a store to lead to.
  const canManage = mayHoldSubscription(plans, wallet) && canManageSubscription();
  // An empty row would still take up a gap of the sheet.
  if (!restore && !canManage) return null;
  return (
    <View style={styles.actions}>
      <CheckoutRestoreAction onNeedSignIn={openAuth} />
      {canManage && <ManageSubscriptionAction />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: space.md },
  pitch: { fontWeight: '700' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.md },
});
