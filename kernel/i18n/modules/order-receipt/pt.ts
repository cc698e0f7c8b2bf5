/*
 * Supplies the Portuguese purchase history label, typed against the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_RECEIPT_TEXTS } from './en';

export const orderReceipt: TextsOf<typeof ORDER_RECEIPT_TEXTS> = {
  history: 'Histórico de compras',
};
