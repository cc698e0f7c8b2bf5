import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { textsIn } from '@/kernel/i18n/texts';
import { copyText } from '@/kernel/ui/share/clipboard';
import { orderReference } from './order-item';

/** What is told of a settled purchase, with its order number, which then lies on the clipboard. */
export async function orderPaidToast(
  orderNumber: number,
  text: string,
  locale: string,
): Promise<string> {
  const reference = orderReference(orderNumber);
  if (!reference) return text;
  const { withRef, withRefCopied } = textsIn(locale, ORDERS_TEXTS).numbers;
  return (await copyText(reference)) ? withRefCopied(text, reference) : withRef(text, reference);
}
