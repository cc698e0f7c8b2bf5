/*
 * Draws the foot of the checkout for the chosen plan or pack: a promo bar over the pay button, or
 * a plain note in place of both while a plan has to wait. What stands there is derived anew on
 * each render from the item, the way to pay, the run and the store's signals. A press hands the
 * order to run.pay, with its price in the currency that the button quotes. The pending and ticket
 * states belong to the run. A ticket outranks the held and waiting rules, so an order already
 * under way can still be checked.
 */
import { StyleSheet, View } from 'react-native';
import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { useCurrency } from '@/kernel/hooks';
import { quotedPrice } from '@/kernel/i18n/currency-quote';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { getAntomChannelName } from '@/kernel/payments/antom/channel-name';
import { ANTOM_CHANNEL_MAP } from '@/kernel/payments/antom/channels';
import { useRenewalDate } from '@/kernel/payments/membership/use-renewal-date';
import { payLabel } from '@/kernel/payments/orders/order-item';
import type { CheckoutPayRun } from '@/kernel/payments/pay-run/use-pay-run';
import { awaitedProducts } from '@/kernel/payments/store/awaited-products';
import { payHere } from '@/kernel/payments/store/can-pay-here';
import { planChange, storePurchases } from '@/kernel/payments/store/plan-change';
import { productIdFor } from '@/kernel/payments/store/product-ids';
import { useStoreErrand } from '@/kernel/payments/store/store-line';
import { useValue } from '@/kernel/signals/use-value';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { checkoutPayReading } from './checkout-texts';
import { type CheckoutItem, itemNotes, payFace } from './pay-face';
import { CheckoutStepPay } from './pay-step';
import { PromoBar } from './promo-bar';
import type { PayWayChoice } from './use-pay-way';
import { useCheckoutSavings } from './use-savings';

interface CheckoutPayBarProps {
  item: CheckoutItem;
  plans: readonly MembershipPlan[];
  run: CheckoutPayRun;
  way: PayWayChoice;
  accentColor: string;
}

/** What the choice costs and brings, and the button that pays for it. */
export function CheckoutPayBar({ item, plans, run, way, accentColor }: CheckoutPayBarProps) {
  const { settings } = useTexts();
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const { centre } = useTexts(CHECKOUT_TEXTS);
  const { hold } = useTexts(CHECKOUT_TEXTS).plans;
  const locale = useLocale();
  const shownCurrency = useCurrency();
  const { membershipRenewsAt } = useWalletBalance();
  const { savingNote } = useCheckoutSavings(plans, membershipRenewsAt);
  const { starts } = useTexts(MEMBERSHIP_TEXTS);
  const renewal = useRenewalDate(membershipRenewsAt, locale) ?? '';
  const listed = useValue(storePurchases);
  const awaited = useValue(awaitedProducts);
  const unit = useTaskPricing().getCreditUnitName(locale);
  const { checkout: canPay } = useValue(payHere);
  const { pending, hasTicket } = run;
  // A restore that runs beside a pending payment doesn't count here: the payment's own state is
  // the one to show.
  const restoring = useStoreErrand() === 'restore' && !pending;

  const { channel, method } = way;
  const isStore = channel === 'store';
  const record = ANTOM_CHANNEL_MAP[method];
  // Stripe charges in US dollars, Antom in the currency of the chosen method, and the store is
  // quoted in the one the user sees. The button's words and the order's price both take it from
  // here, so they can't differ in currency.
  const currency = { stripe: 'USD', antom: record.currency, store: shownCurrency }[channel];
  const product = item.kind === 'membership' ? item.plan : item.pack;
  const saving = item.kind === 'membership' ? savingNote(item.plan) : null;
  const notes = itemNotes(item, isStore, saving, centre);
  const name =
    item.kind === 'membership'
      ? payLabel(pay, item.plan.titleKey)
      : `${groupCount(item.pack.credits)} ${unit}`;

  const { kind } = item;
  const storeId = productIdFor(product.id);
  // The awaited list holds gateway ids, so the store id is turned into one before the search. With
  // no list the search gives undefined, which the comparison makes false.
  const isAwaited = awaited?.includes(gatewayProductId(storeId)) === true;
  // A plan change can be put off only in the store channel. When it is, the promo bar's line tells
  // the start date and the usual promo moves to its badge.
  const isLater = isStore && planChange(storeId, listed)?.isLater === true;

  // The order of the cases matters: whatever is under way comes before the price. A pending run
  // with a ticket says that it verifies, one without says that it processes; a ticket with nothing
  // running offers the check. The price shows when none of these hold.
  function face(): string {
    if (pending) return hasTicket ? hold.webVerifying : pay.btnProcessing;
    if (isAwaited) return hold.webVerifying;
    if (restoring) return settings.restoreWorking;
    if (hasTicket) return hold.webVerify;
    const methodName = getAntomChannelName(record, locale);
    return payFace(item, { channel, currency, methodName }, centre);
  }

  function press() {
    // While a cashier is open, a press asks that cashier first: the user may have the plan because it was just paid
    // there.
    if (item.kind === 'membership' && item.isHeld && !hasTicket) {
      const { activePlanTitle: title, activePlanMsg: body, okBtn: label } = centre;
      void askUser({ title, body, answers: [{ label, value: true }] });
      return;
    }
    // The amount is in the channel's currency, and the dollar price goes along whatever that
    // currency is.
    const price = { amount: quotedPrice(product, currency).amount, usd: product.priceUsd };
    run.pay({ item: { kind, id: product.id }, channel, method, price });
  }

  // This return has to stay below the hooks: the note comes and goes between renders, and React
  // needs the same hooks in the same order each time.
  if (item.kind === 'membership' && item.waitingNote && !hasTicket) {
    return <AppText style={styles.note}>{item.waitingNote}</AppText>;
  }
  // Worked out once, so the words on the button and those for the screen reader come from the same
  // state.
  const shownFace = face();
  return (
    <View style={styles.bar}>
      <PromoBar
        line={isLater ? starts(renewal) : notes.promo}
        badge={isLater ? notes.promo : notes.badge}
        accentColor={accentColor}
      />
      <CheckoutStepPay
        face={shownFace}
        subFace={hasTicket ? centre.verifySubFace : notes.subFace}
        accentColor={accentColor}
        reading={checkoutPayReading(shownFace, name)}
        pending={pending}
        restoring={restoring || isAwaited}
        canPay={canPay}
        onPay={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: space.sm },
  note: { padding: space.sm, textAlign: 'center' },
});
