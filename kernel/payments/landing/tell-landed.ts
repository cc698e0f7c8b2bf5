import { activeLocale } from '@/kernel/i18n/active-locale';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { groupCount } from '@/kernel/i18n/group-amount';
import { textsNow } from '@/kernel/i18n/texts';
import type { OrderItem } from '@/kernel/payments/orders/order-item';
import { keepOrderReceipt, readOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { orderPaidToast } from '@/kernel/payments/orders/paid-toast';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { heldTierLabel } from '@/kernel/wallet/chip-readings';
import type { GuestGain } from '@/kernel/wallet/guest-record';
import { pricingStore } from '@/kernel/wallet/task-pricing-store';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { awaitBooking } from './await-booking';
import { type LandedPayment, type Payer, payerOf } from './land-payment';
import { creditsLanded, tierLanded } from './landed-gain';

interface SettledPurchase {
  /** 0 when nobody knows it. */
  orderNumber: number;
  item: OrderItem | null;
  /** Who has paid. */
  owner: WorkspaceBucket;
  /** What they had before. */
  before: WalletState;
  gain: GuestGain;
  /** Of the purchase in the phone's store. */
  token: string;
}

/** Payments that this run of the app has told of: whoever notices one later has nothing to add. */
const told = new Set<string>();

const settled = createBroadcast<OrderItem>();

/** Hears what has just arrived from the phone's store for whoever is there. */
export const subscribeSettledPurchase = settled.subscribe;

/** For a purchase whose goods are there already: keeps its receipt, and tells, unless an earlier start has done so. */
export async function landSettledPurchase(purchase: SettledPurchase): Promise<void> {
  const { orderNumber, item, owner, before, gain, token } = purchase;
  const words = gainText(before, walletStore.getState(), gain);
  const receipts = await readOrderReceipts();
  if (receipts.some(({ reference }) => reference === `${orderNumber}`)) return;
  await keepOrderReceipt(orderNumber, item, owner, { token });
  const payer = payerOf(owner);
  void awaitBooking(payer, before, gain);
  if (item && payer === 'present') settled.emit(item);
  await tell(orderNumber, payer, words);
}

export async function tellLanded(
  id: string,
  { orderNumber, payer, gain }: LandedPayment,
  before: WalletState,
): Promise<void> {
  // Noted for each payer, who hears of it on coming back even if somebody else was told before.
  const news = `${id} ${payer}`;
  if (told.has(news)) return;
  told.add(news);
  await tell(orderNumber, payer, gainText(before, walletStore.getState(), gain));
}

async function tell(orderNumber: number, payer: Payer, gain: string | null): Promise<void> {
  const { paidAsGuest, paidNotYours, paidElsewhere } = textsNow(ORDERS_TEXTS).numbers;
  const arrived = [textsNow(CHECKOUT_TEXTS).pay.successTitle, gain];
  const words = {
    present: arrived.filter(Boolean).join(' · '),
    guest: paidAsGuest,
    another: paidNotYours,
    unknown: paidElsewhere,
  };
  const message = await orderPaidToast(orderNumber, words[payer], activeLocale());
  showToast(message, { type: payer === 'present' ? 'success' : 'warning' });
}

/** "5,500 credits added", "MAX is live", or null while nobody can say. */
function gainText(before: WalletState, after: WalletState, gain?: GuestGain): string | null {
  const texts = textsNow(ORDERS_TEXTS).numbers;
  const credits = creditsLanded(before, after, gain?.credits);
  if (credits !== null) {
    const unit = pricingStore.get().getCreditUnitName(activeLocale());
    return texts.landedCredits(groupCount(credits), unit);
  }
  const tier = tierLanded(before, after);
  const label = tier && heldTierLabel(tier, after.membershipSource, textsNow());
  return label && texts.landedTier(label);
}
