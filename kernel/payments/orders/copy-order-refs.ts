import { ORDER_NUMBERS_TEXTS } from '@/kernel/i18n/modules/order-numbers/en';
import { textsNow } from '@/kernel/i18n/texts';
import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { OrderReceipt } from './receipt-record';
import type { NameOrderItem } from './use-order-item-name';

const DAY = /^\d{4}-\d{2}-\d{2}/;

/** Copies a line for each order, and tells how that went. */
export async function copyOrderRefs(
  receipts: readonly OrderReceipt[],
  nameOf: NameOrderItem,
): Promise<void> {
  if (receipts.length === 0) return;
  const texts = textsNow(ORDER_NUMBERS_TEXTS);
  const lines = receipts.map(({ reference, at, item }) => {
    const line = texts.orderRefLine(reference, DAY.exec(at)?.[0] ?? '');
    const name = nameOf(item);
    return name ? texts.orderRefLineOf(name, line) : line;
  });
  if (await copyText(lines.join('\n'))) {
    showToast(texts.historyTaken(receipts.length), { type: 'success' });
  } else {
    showToast(texts.historyTakeFailed, { type: 'error' });
  }
}
