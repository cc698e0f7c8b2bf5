/*
 * Supplies the Turkish wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The plural 'Siparişler' is possible because the number comes after a colon; directly after a
 * number Turkish would use the singular.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Güncelleniyor…',
  countReceipts: 'Siparişler: {count}',
  refreshBtn: 'Yenile',
  refreshOrdersA11y: 'Siparişlerini yenile',
  syncedToast: 'Siparişlerin güncel',
  syncMissedToast: 'Siparişlerine ulaşılamadı. Tekrar dene',
  completed: 'Tamamlandı',
  pending: 'Tamamlanmadı',
  receiptHeader: 'Makbuz',
  productLabel: 'Ürün',
  orderIdLabel: 'Sipariş numarası',
  tradeNoLabel: 'İşlem numarası',
  channelLabel: 'Ödeme yöntemi',
  settledAtLabel: 'Tarih',
  entitlementLabel: 'Durum',
  verifiedGranted: 'Ödendi ve eklendi',
  doneBtn: 'Tamam',
  copiedToast: '{label} kopyalandı',
  emptyTitle: 'Henüz satın alma yok',
  emptyBody: 'Satın aldıkların sipariş numarasıyla burada görünür.',
};
