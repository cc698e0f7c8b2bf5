import { keepOrderReceipt, readOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { inOneTab } from '@/kernel/platform/one-tab';
import { createKeyLine } from '@/kernel/signals/key-line';
import { guestEntitlement, withPurchase } from '@/kernel/wallet/guest-entitlement';
import { GUEST_BUCKET, settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { dropOpenPayment, isOpenForAnother, openPayments } from './open-payments';
import { orderNumberOf } from './order-number';

export interface LandedPayment {
  /** As people quote it. */
  orderNumber: number;
  /** False: somebody else on this device has paid, and finds it on coming back. */
  isOurs: boolean;
  /** False: it had arrived before. */
  isNew: boolean;
}

const line = createKeyLine();

/**
 * Hands over what a payment has brought that its cashier calls paid: once, though several look after it here and in
 * other tabs. Null for one that this device knows nothing of, or can't keep now.
 */
export function landPayment(id: string): Promise<LandedPayment | null> {
  return line('payment', () => inOneTab('payment', () => land(id)));
}

async function land(id: string): Promise<LandedPayment | null> {
  const owner = await settledWorkspaceBucket();
  const payment = (await openPayments.readNow()).find((open) => open.id === id);
  const receipts = await readOrderReceipts();
  const receipt = receipts.find(({ outTradeNo }) => outTradeNo === id);
  if (!payment) {
    if (receipt) return { orderNumber: Number(receipt.reference), isOurs: true, isNew: false };
    if (!(await isOpenForAnother(id))) return null;
    return { orderNumber: orderNumberOf(id, () => false), isOurs: false, isNew: true };
  }
  const { item, gain } = payment;
  if (owner === GUEST_BUCKET) {
    const bought = { token: id, productId: item.id };
    const isKept = await guestEntitlement.change((held) => withPurchase(held, bought, gain));
    if (!isKept) return null;
  }
  const isTaken = (number: number) => receipts.some(({ reference }) => reference === `${number}`);
  const orderNumber = receipt ? Number(receipt.reference) : orderNumberOf(id, isTaken);
  await keepOrderReceipt(orderNumber, item, owner, { outTradeNo: id });
  // Last: should the app end before, it is found again, and all of this changes nothing more.
  await dropOpenPayment(id, owner);
  return { orderNumber, isOurs: true, isNew: true };
}
