/*
 * Supplies the Vietnamese wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} and {label} are literal tokens to keep as spelled. In copiedToast the label comes last,
 * after the verb it belongs to.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'Đang cập nhật…',
  countReceipts: 'Đơn hàng: {count}',
  refreshBtn: 'Làm mới',
  refreshOrdersA11y: 'Làm mới đơn hàng',
  syncedToast: 'Đơn hàng đã cập nhật',
  syncMissedToast: 'Không tải được đơn hàng. Hãy thử lại',
  completed: 'Hoàn tất',
  pending: 'Chưa hoàn tất',
  receiptHeader: 'Biên nhận',
  productLabel: 'Mặt hàng',
  orderIdLabel: 'Mã đơn hàng',
  tradeNoLabel: 'Mã giao dịch',
  channelLabel: 'Thanh toán bằng',
  settledAtLabel: 'Ngày',
  entitlementLabel: 'Trạng thái',
  verifiedGranted: 'Đã thanh toán và thêm',
  doneBtn: 'Xong',
  copiedToast: 'Đã sao chép {label}',
  emptyTitle: 'Chưa có giao dịch mua nào',
  emptyBody: 'Những gì bạn mua sẽ hiện ở đây cùng mã đơn hàng.',
};
