/*
 * Builds the clipboard text for a list of orders and copies it, returning the message to show
 * rather than showing it. Both functions take the locale as an argument and use no hooks, so they
 * can run outside a component.
 */
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { textsIn } from '@/kernel/i18n/texts';
import { copyText } from '@/kernel/ui/share/clipboard';
import type { OrderReceipt } from './receipt-record';
import type { NameOrderItem } from './use-order-item-name';

/**
 * Cuts the day off the front of an ISO time without converting the time zone:
 * "2026-12-05T10:00:00Z" gives "2026-12-05". An empty `at` doesn't match, and the line is then
 * built with ''.
 */
const DAY = /^\d{4}-\d{2}-\d{2}/;

/** A line for each order, as it goes to the clipboard. */
export function orderRefsText(
  receipts: readonly OrderReceipt[],
  locale: string,
  nameOf?: NameOrderItem,
): string {
  const texts = textsIn(locale, ORDERS_TEXTS).numbers;
  const lines = receipts.map(({ reference, at, item }) => {
    const line = texts.orderRefLine(reference, DAY.exec(at)?.[0] ?? '');
    const name = nameOf?.(item);
    return name ? texts.orderRefLineOf(name, line) : line;
  });
  return lines.join('\n');
}

/** Copies them; null when there are none. */
export async function takeOrderRefsSaid(
  receipts: readonly OrderReceipt[],
  locale: string,
  nameOf?: NameOrderItem,
): Promise<{ message: string; kept: boolean } | null> {
  // Leaves before the clipboard is touched, so what lies there stays.
  if (receipts.length === 0) return null;
  const texts = textsIn(locale, ORDERS_TEXTS).numbers;
  const kept = await copyText(orderRefsText(receipts, locale, nameOf));
  return { message: kept ? texts.historyTaken(receipts.length) : texts.historyTakeFailed, kept };
}
