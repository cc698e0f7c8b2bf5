/*
 * Hands the receipts to `takeOrderRefsSaid` with the locale active at the time of the call, then
 * shows its message as a toast.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { takeOrderRefsSaid } from './order-numbers-text';
import type { OrderReceipt } from './receipt-record';
import type { NameOrderItem } from './use-order-item-name';

/** Copies a line for each order, and tells how that went. */
export async function copyOrderRefs(
  receipts: readonly OrderReceipt[],
  nameOf: NameOrderItem,
): Promise<void> {
  const taken = await takeOrderRefsSaid(receipts, activeLocale(), nameOf);
  // An empty list gives null, and then no toast appears at all.
  if (taken) showToast(taken.message, { type: taken.kept ? 'success' : 'error' });
}
