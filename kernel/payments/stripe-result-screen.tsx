/*
 * Shows how a payment ended once Stripe leads back to the app. The session id and status from the
 * route go into usePaymentCheck, and the view it answers with picks one entry from a table that
 * ResultScreen draws. While that view is `checking` the entry is null, so no result is handed over
 * yet.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useAppSearchParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';
import { type PaymentResult, ResultScreen } from './pay-result/result-card';
import { type PaymentCheck, usePaymentCheck } from './pay-result/use-payment-check';

const STAY_MS = 2800;
/** Ids that begin like this belong to no real session of the cashier. */
const MADE_UP = 'cs_live_simulated';

/** The screen to which Stripe leads back. */
export function StripeResultScreen() {
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const texts = useTexts(CHECKOUT_TEXTS).result;
  const { paidAsGuest, paidNotYours, paidElsewhere } = useTexts(ORDERS_TEXTS).numbers;
  const params = useAppSearchParams();
  const session = firstParam(params.session_id);
  // A made-up id goes in as undefined, just as if the route held none.
  const { view, amount } = usePaymentCheck({
    stripeSession: session?.startsWith(MADE_UP) ? undefined : session,
    isCancelled: firstParam(params.status) === 'cancelled',
    stayMs: STAY_MS,
  });
  const sum = sumOf(amount);
  // Keyed by each view of the hook, so a new view won't compile until it has an entry here.
  const results: Record<typeof view, PaymentResult | null> = {
    checking: null,
    paid: {
      title: texts.paid,
      amount: sum && texts.paidSum(sum),
      body: texts.paidBody,
      icon: 'check',
      isDone: true,
    },
    guest: { title: texts.paid, body: paidAsGuest, icon: 'check' },
    another: { title: texts.paid, body: paidNotYours, icon: 'check' },
    unknown: { title: texts.paid, body: paidElsewhere, icon: 'check' },
    open: { title: pay.resultProcessingTitle, body: pay.resultProcessingDesc, icon: 'clock' },
    cancelled: { title: texts.cancelled, body: texts.cancelledBody, icon: 'close' },
  };
  return <ResultScreen title={texts.title} waiting={texts.checking} result={results[view]} />;
}

/** "$99.00 USD". Only dollars are charged there. */
function sumOf(amount: PaymentCheck['amount']): string | null {
  // Only a missing total gives null; a total of 0 still becomes "$0.00 USD".
  if (amount?.amountTotal === undefined) return null;
  const currency = (amount.currency || 'USD').toUpperCase();
  // The total counts hundredths: 9900 with "usd" gives "$99.00 USD".
  return `$${(amount.amountTotal / 100).toFixed(2)} ${currency}`;
}
