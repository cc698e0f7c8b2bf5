/*
 * Supplies the Traditional Chinese wording for the order list, its refresh messages and the
 * receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} stands before the measure word 筆 and {label} opens its message; both tokens must survive
 * edits.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: '正在更新…',
  countReceipts: '共 {count} 筆訂單',
  refreshBtn: '重新整理',
  refreshOrdersA11y: '重新整理訂單',
  syncedToast: '訂單已是最新',
  syncMissedToast: '暫時無法取得訂單，請再試一次',
  completed: '已完成',
  pending: '未完成',
  receiptHeader: '訂單詳情',
  productLabel: '商品',
  orderIdLabel: '訂單編號',
  tradeNoLabel: '交易編號',
  channelLabel: '付款方式',
  settledAtLabel: '時間',
  entitlementLabel: '狀態',
  verifiedGranted: '已付款並入帳',
  doneBtn: '完成',
  copiedToast: '{label}已複製',
  emptyTitle: '還沒有購買紀錄',
  emptyBody: '你購買的內容和訂單編號會顯示在這裡。',
};
