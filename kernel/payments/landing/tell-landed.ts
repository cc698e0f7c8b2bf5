import { activeLocale } from '@/kernel/i18n/active-locale';
import { groupCount } from '@/kernel/i18n/group-amount';
import { ORDER_NUMBERS_TEXTS } from '@/kernel/i18n/modules/order-numbers/en';
import { textsNow } from '@/kernel/i18n/texts';
import type { OrderItem } from '@/kernel/payments/orders/order-item';
import { keepOrderReceipt } from '@/kernel/payments/orders/order-receipts';
import { orderPaidToast } from '@/kernel/payments/orders/paid-toast';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { heldTierLabel } from '@/kernel/wallet/chip-readings';
import { pricingStore } from '@/kernel/wallet/task-pricing-store';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { type LandedPayment, type Payer, payerOf } from './land-payment';
import { creditsLanded, tierLanded } from './landed-gain';

interface SettledPurchase {
  orderNumber: number;
  item: OrderItem;
  /** Who has paid. */
  owner: WorkspaceBucket;
  /** What they had before. */
  before: WalletState;
}

/** Payments that this run of the app has told of: whoever notices one later has nothing to add. */
const told = new Set<string>();

/** For a purchase whose goods are there already: keeps its receipt, and tells. */
export async function landSettledPurchase(purchase: SettledPurchase): Promise<void> {
  const { orderNumber, item, owner, before } = purchase;
  void walletStore.reread();
  await keepOrderReceipt(orderNumber, item, owner);
  await tell(orderNumber, payerOf(owner), before);
}

export async function tellLanded(
  id: string,
  { orderNumber, payer }: LandedPayment,
  before: WalletState,
): Promise<void> {
  // Who has paid hears it on coming back, also where somebody else was told.
  const news = `${id} ${payer}`;
  if (told.has(news)) return;
  told.add(news);
  await tell(orderNumber, payer, before);
}

async function tell(orderNumber: number, payer: Payer, before: WalletState): Promise<void> {
  const { paidAsGuest, paidNotYours, paidElsewhere } = textsNow(ORDER_NUMBERS_TEXTS);
  const arrived = [textsNow().pay.successTitle, gainText(before, walletStore.getState())];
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
function gainText(before: WalletState, after: WalletState): string | null {
  const texts = textsNow(ORDER_NUMBERS_TEXTS);
  const credits = creditsLanded(before, after);
  if (credits !== null) {
    const unit = pricingStore.get().getCreditUnitName(activeLocale());
    return texts.landedCredits(groupCount(credits), unit);
  }
  const tier = tierLanded(before, after);
  const label = tier && heldTierLabel(tier, after.membershipSource, textsNow());
  return label && texts.landedTier(label);
}
