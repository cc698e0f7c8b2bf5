import { isSameItem, type OrderItem } from '@/kernel/payments/orders/order-item';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { landPayment } from './land-payment';
import { dropOpenPayment, type OpenPayment, openPayments } from './open-payments';
import { askPaymentStatus } from './payment-status';
import { tellLanded } from './tell-landed';

const GIVEN_UP_MS = 86_400_000;

/** Hands over what was paid while nobody watched, if it belongs to the present user. Never fails. */
export const landOpenPayments = createSingleFlight(async () => {
  await Promise.all((await openPayments.load()).map(lookAfter));
});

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
  void landOpenPayments();
});

/** Resolves to whether the payment was made and belongs to the present user. */
async function lookAfter(payment: OpenPayment): Promise<boolean> {
  const owner = workspaceCacheBucket();
  const before = walletStore.getState();
  const status = await askPaymentStatus(payment);
  if (status === 'unpaid' && Date.now() - Date.parse(payment.orderedAt) >= GIVEN_UP_MS) {
    await dropOpenPayment(payment.id, owner);
  }
  const landed = status === 'paid' ? await landPayment(payment.id) : null;
  if (landed?.isNew) {
    void walletStore.reread();
    await tellLanded(payment.id, landed, before);
  }
  return landed?.payer === 'present';
}
