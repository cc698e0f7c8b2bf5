/*
 * Supplies the Japanese wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The counter 件 attaches directly to {count}, so 3 orders read '注文 3件' and no plural form is
 * needed.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: '更新中…',
  countReceipts: '注文 {count}件',
  refreshBtn: '更新',
  refreshOrdersA11y: '注文を更新',
  syncedToast: '注文は最新です',
  syncMissedToast: '注文を取得できませんでした。もう一度お試しください',
  completed: '完了',
  pending: '未完了',
  receiptHeader: '注文の詳細',
  productLabel: '商品',
  orderIdLabel: '注文番号',
  tradeNoLabel: '取引番号',
  channelLabel: '支払い方法',
  settledAtLabel: '日時',
  entitlementLabel: '状態',
  verifiedGranted: '支払い済み・反映済み',
  doneBtn: '完了',
  copiedToast: '{label}をコピーしました',
  emptyTitle: '購入履歴はまだありません',
  emptyBody: '購入した商品と注文番号がここに表示されます。',
};
