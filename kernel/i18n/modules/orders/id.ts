/*
 * Supplies the Indonesian wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * 'Selesai' serves both as the completed status and as the done button, so rewording one use
 * should leave the other key alone.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Memperbarui…',
  countReceipts: 'Pesanan: {count}',
  refreshBtn: 'Segarkan',
  refreshOrdersA11y: 'Segarkan pesananmu',
  syncedToast: 'Pesananmu sudah terbaru',
  syncMissedToast: 'Pesananmu tidak bisa dimuat. Coba lagi',
  completed: 'Selesai',
  pending: 'Belum selesai',
  receiptHeader: 'Tanda terima',
  productLabel: 'Barang',
  orderIdLabel: 'Nomor pesanan',
  tradeNoLabel: 'Nomor transaksi',
  channelLabel: 'Dibayar dengan',
  settledAtLabel: 'Tanggal',
  entitlementLabel: 'Status',
  verifiedGranted: 'Dibayar dan ditambahkan',
  doneBtn: 'Selesai',
  copiedToast: '{label} disalin',
  emptyTitle: 'Belum ada pembelian',
  emptyBody: 'Pembelianmu dan nomor pesanannya akan muncul di sini.',
};
