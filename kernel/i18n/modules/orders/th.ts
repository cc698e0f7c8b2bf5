/*
 * Supplies the Thai wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {label} sits inside copiedToast without blanks because Thai does not put spaces between words;
 * adding them would break up the phrase.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'กำลังอัปเดต…',
  countReceipts: 'คำสั่งซื้อ {count} รายการ',
  refreshBtn: 'รีเฟรช',
  refreshOrdersA11y: 'รีเฟรชคำสั่งซื้อ',
  syncedToast: 'คำสั่งซื้อเป็นปัจจุบันแล้ว',
  syncMissedToast: 'โหลดคำสั่งซื้อไม่สำเร็จ ลองอีกครั้ง',
  completed: 'สำเร็จ',
  pending: 'ยังไม่สำเร็จ',
  receiptHeader: 'ใบเสร็จ',
  productLabel: 'สินค้า',
  orderIdLabel: 'หมายเลขคำสั่งซื้อ',
  tradeNoLabel: 'หมายเลขธุรกรรม',
  channelLabel: 'ชำระด้วย',
  settledAtLabel: 'วันที่',
  entitlementLabel: 'สถานะ',
  verifiedGranted: 'ชำระและเพิ่มแล้ว',
  doneBtn: 'เสร็จ',
  copiedToast: 'คัดลอก{label}แล้ว',
  emptyTitle: 'ยังไม่มีรายการซื้อ',
  emptyBody: 'สิ่งที่คุณซื้อจะแสดงที่นี่พร้อมหมายเลขคำสั่งซื้อ',
};
