/*
 * Supplies the Hindi wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} and {label} are literal tokens to keep as spelled. The number follows a colon, so the
 * same phrase serves one order or many.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'अपडेट हो रहा है…',
  countReceipts: 'ऑर्डर: {count}',
  refreshBtn: 'रीफ़्रेश करें',
  refreshOrdersA11y: 'अपने ऑर्डर रीफ़्रेश करें',
  syncedToast: 'आपके ऑर्डर अपडेट हैं',
  syncMissedToast: 'ऑर्डर नहीं मिल सके। फिर कोशिश करें',
  completed: 'पूरा हुआ',
  pending: 'पूरा नहीं हुआ',
  receiptHeader: 'रसीद',
  productLabel: 'आइटम',
  orderIdLabel: 'ऑर्डर नंबर',
  tradeNoLabel: 'लेन-देन नंबर',
  channelLabel: 'भुगतान का तरीका',
  settledAtLabel: 'तारीख',
  entitlementLabel: 'स्थिति',
  verifiedGranted: 'भुगतान हुआ और जुड़ गया',
  doneBtn: 'हो गया',
  copiedToast: '{label} कॉपी हुआ',
  emptyTitle: 'अभी कोई खरीदारी नहीं',
  emptyBody: 'आपकी खरीदारी और उनके ऑर्डर नंबर यहाँ दिखेंगे।',
};
