/*
 * Tells a buyer who returns from a web cashier how the payment stands. The ids come from the
 * route's parameters, usePaymentCheck turns them into a view and later leads home, and the table
 * below gives each view its words and icon for ResultScreen.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useAppSearchParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';
import { type PaymentResult, ResultScreen } from './pay-result/result-card';
import { usePaymentCheck } from './pay-result/use-payment-check';

/**
 * Counted from the opening, not from the answer: one that takes 2 seconds is on show for half a
 * second.
 */
const STAY_MS = 2500;

/** The screen to which both web cashiers lead back. */
export function PayResultScreen() {
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const { paidAsGuest, paidNotYours, paidElsewhere } = useTexts(ORDERS_TEXTS).numbers;
  const params = useAppSearchParams();
  const { view } = usePaymentCheck({
    stripeSession: firstParam(params.session_id),
    antomPayment: firstParam(params.paymentRequestId) || firstParam(params.orderId),
    stayMs: STAY_MS,
  });
  // Typed by view, so a new view does not compile until it has an entry here. Null leaves the
  // spinner on.
  const results: Record<typeof view, PaymentResult | null> = {
    checking: null,
    paid: { title: pay.successTitle, body: pay.successDesc, icon: 'check', isDone: true },
    guest: { title: pay.resultScreenTitle, body: paidAsGuest, icon: 'check' },
    another: { title: pay.resultScreenTitle, body: paidNotYours, icon: 'check' },
    unknown: { title: pay.resultScreenTitle, body: paidElsewhere, icon: 'check' },
    open: { title: pay.resultProcessingTitle, body: pay.resultProcessingDesc, icon: 'clock' },
    cancelled: null,
  };
  return (
    <ResultScreen
      title={pay.resultScreenTitle}
      waiting={pay.resultVerifying}
      result={results[view]}
    />
  );
}
