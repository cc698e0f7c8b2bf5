import { isSameItem, type OrderItem } from '@/kernel/payments/orders/order-item';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { awaitBooking } from './await-booking';
import { landPayment } from './land-payment';
import { type OpenPayment, openPayments } from './open-payments';
import { isPaymentSettled } from './payment-status';
import { tellLanded } from './tell-landed';

const DAY_MS = 86_400_000;

/**
 * Hands over what was paid while nobody watched, if it belongs to the present user. Never fails. What was most likely
 * given up isn't asked about each time.
 */
export const landOpenPayments = createSingleFlight(() =>
  lookAfterAll(({ orderedAt }) => Date.now() - Date.parse(orderedAt) < DAY_MS),
);

/** Whether an earlier payment for the same item had not been handed over yet. It has been once this resolves. */
export async function landEarlier(wanted: OrderItem): Promise<boolean> {
  const same = (await openPayments.load()).filter(({ item }) => isSameItem(item, wanted));
  return (await Promise.all(same.map(lookAfter))).includes(true);
}

/**
 * Looks now, on each return to the app and after each change of account, since a payment may be made after the checkout
 * was closed.
 */
export const followOpenPayments = createOnce(() => {
  subscribeForegroundReturn(() => void landOpenPayments());
  subscribeAccountChange(() => void landOpenPayments(true));
  // An old one may be paid all the same: "unpaid" also means "not yet", and the device's clock may have been moved.
  void lookAfterAll(() => true);
});

async function lookAfterAll(picks: (payment: OpenPayment) => boolean): Promise<void> {
  await Promise.all((await openPayments.load()).filter(picks).map(lookAfter));
}

/** Resolves to whether the payment was made and belongs to the present user. */
async function lookAfter(payment: OpenPayment): Promise<boolean> {
  const before = walletStore.getState();
  const landed = (await isPaymentSettled(payment)) ? await landPayment(payment.id) : null;
  if (landed?.isNew) {
    void awaitBooking(landed.payer, before, landed.gain);
    await tellLanded(payment.id, landed, before);
  }
  return landed?.payer === 'present';
}
