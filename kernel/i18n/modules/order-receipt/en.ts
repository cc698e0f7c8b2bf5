/*
 * Defines the English purchase history label that translations are typed against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ORDER_RECEIPT_TEXTS = defineTexts('orderReceipt', {
  history: 'Purchase history',
});
