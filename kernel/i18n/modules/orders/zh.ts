/*
 * Supplies the Simplified Chinese wording for the order list, its refresh messages and the
 * receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} stands before the measure word 笔 and {label} opens its message; both tokens must survive
 * edits.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: '正在更新…',
  countReceipts: '共 {count} 笔订单',
  refreshBtn: '刷新',
  refreshOrdersA11y: '刷新订单',
  syncedToast: '订单已是最新',
  syncMissedToast: '暂时无法获取订单，请重试',
  completed: '已完成',
  pending: '未完成',
  receiptHeader: '订单详情',
  productLabel: '商品',
  orderIdLabel: '订单号',
  tradeNoLabel: '交易号',
  channelLabel: '支付方式',
  settledAtLabel: '时间',
  entitlementLabel: '状态',
  verifiedGranted: '已支付并到账',
  doneBtn: '完成',
  copiedToast: '{label}已复制',
  emptyTitle: '还没有购买记录',
  emptyBody: '你购买的内容和订单号会显示在这里。',
};
