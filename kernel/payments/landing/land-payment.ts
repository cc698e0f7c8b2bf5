import { keepOrderReceipt, readOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { inOneTab } from '@/kernel/platform/one-tab';
import { createKeyLine } from '@/kernel/signals/key-line';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import { type GuestGain, withPurchase } from '@/kernel/wallet/guest-record';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
} from '@/kernel/workspace/bucket';
import { dropOpenPayment, findOtherPayer, openPayments } from './open-payments';
import { orderNumberOf } from './order-number';

/**
 * Who has paid. Anybody but the present user, such as the guest from before a sign-in, finds the purchase on coming
 * back. "unknown": the payment was not ordered on this device, since a link may lead to anybody's.
 */
export type Payer = 'present' | 'guest' | 'another' | 'unknown';

export interface LandedPayment {
  /** As people quote it. */
  orderNumber: number;
  payer: Payer;
  /** False: it had arrived before. */
  isNew: boolean;
  /** What the payment brings, if this device knows. */
  gain?: GuestGain;
}

const line = createKeyLine();

/**
 * Hands over what a payment has brought that its cashier calls paid: once, though several look after it here and in
 * other tabs. Null when the device can't keep it now: it stays open, and is tried again.
 */
export function landPayment(id: string): Promise<LandedPayment | null> {
  return line('payment', () => inOneTab('payment', () => land(id)));
}

export function payerOf(owner: string): Payer {
  if (stillCurrentWorkspace(owner)) return 'present';
  return owner === GUEST_BUCKET ? 'guest' : 'another';
}

async function land(id: string): Promise<LandedPayment | null> {
  const owner = await settledWorkspaceBucket();
  const payment = (await openPayments.readNow()).find((open) => open.id === id);
  const receipts = await readOrderReceipts();
  const receipt = receipts.find(({ outTradeNo }) => outTradeNo === id);
  if (!payment) {
    if (receipt) return { orderNumber: Number(receipt.reference), payer: 'present', isNew: false };
    const other = await findOtherPayer(id);
    const payer = other ? payerOf(other) : 'unknown';
    return { orderNumber: orderNumberOf(id, () => false), payer, isNew: other !== null };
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
  // Dropped last: if the app ends before this, the payment is found again, and landing it twice changes nothing.
  await dropOpenPayment(id, owner);
  return { orderNumber, payer: 'present', isNew: true, gain };
}
