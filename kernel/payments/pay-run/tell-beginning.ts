/*
 * Shows one success toast that joins a plan's name with its start day, both looked up at the
 * moment of the call.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { textsNow } from '@/kernel/i18n/texts';
import { renewalDay } from '@/kernel/payments/membership/use-renewal-date';
import { type OrderItem, payLabel, planOfItem } from '@/kernel/payments/orders/order-item';
import { payCatalog } from '@/kernel/payments/pay-catalog';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { walletStore } from '@/kernel/wallet/wallet-store';

/** For a membership that begins when the one that runs ends: "PLUS Starter VIP (Monthly) · Starts Jan 1, 2030". */
export function tellBeginning(item: OrderItem): void {
  const plan = planOfItem(item, payCatalog.get());
  // Stays empty when the catalog gives no plan for the item; the filter below then drops it along
  // with its separator, and the start text stands alone.
  const name = plan && payLabel(textsNow(CHECKOUT_TEXTS).pay, plan.titleKey);
  // The new membership starts when the one the wallet holds now would renew.
  const day = renewalDay(walletStore.getState().membershipRenewsAt, activeLocale());
  const words = [name, textsNow(MEMBERSHIP_TEXTS).starts(day ?? '')];
  showToast(words.filter(Boolean).join(' · '), { type: 'success' });
}
