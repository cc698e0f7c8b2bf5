/*
 * Defines the English order list and receipt wording that the translated tables take their type
 * from.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * A key added or renamed here has to be carried into each translation, and the {count} and {label}
 * tokens with it.
 */
export const ORDERS_TEXTS = defineTexts('orders', {
  syncing: 'Updating…',
  countReceipts: 'Orders: {count}',
  refreshBtn: 'Refresh',
  refreshOrdersA11y: 'Refresh your orders',
  syncedToast: 'Your orders are up to date',
  syncMissedToast: 'Couldn’t reach your orders — try again',
  completed: 'Paid',
  pending: 'Not completed',
  receiptHeader: 'Receipt',
  productLabel: 'Item',
  orderIdLabel: 'Order number',
  tradeNoLabel: 'Payment number',
  channelLabel: 'Paid with',
  settledAtLabel: 'Date',
  entitlementLabel: 'Status',
  verifiedGranted: 'Paid and added',
  doneBtn: 'Done',
  copiedToast: '{label} copied',
  emptyTitle: 'No purchases yet',
  emptyBody: 'What you buy shows here with its order number.',
});
