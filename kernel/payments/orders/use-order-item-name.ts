/*
 * Puts an order item into words for the buyer in the current language. The hook reads the texts,
 * locale, catalog and credit unit while rendering, and the function it returns uses those values
 * to find the item on sale and name it.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { usePayCatalog } from '@/kernel/payments/use-pay-catalog';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { type OrderItem, packOfItem, payLabel, planOfItem } from './order-item';

export type NameOrderItem = (item: OrderItem | null | undefined) => string | null;

/** Names what was bought: "PRO Popular VIP (Monthly)", "15,000 credits". Null for what is not on sale any more. */
export function useOrderItemName(): NameOrderItem {
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const locale = useLocale();
  const catalog = usePayCatalog();
  const unit = useTaskPricing().getCreditUnitName(locale);
  return (item) => {
    if (!item) return null;
    if (item.kind === 'membership') {
      const plan = planOfItem(item, catalog);
      return plan ? payLabel(pay, plan.titleKey) : null;
    }
    const pack = packOfItem(item, catalog);
    // Counts the pack's base credits alone; its bonus credits are not part of the name.
    return pack ? `${groupCount(pack.credits)} ${unit}` : null;
  };
}
