/*
 * Supplies the Korean wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * The counter 건 attaches directly to {count}. '완료' is both a status and the button text, under
 * separate keys.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: '업데이트 중…',
  countReceipts: '주문 {count}건',
  refreshBtn: '새로고침',
  refreshOrdersA11y: '주문 새로고침',
  syncedToast: '주문이 최신 상태예요',
  syncMissedToast: '주문을 불러오지 못했어요. 다시 시도해 주세요',
  completed: '완료',
  pending: '미완료',
  receiptHeader: '영수증',
  productLabel: '상품',
  orderIdLabel: '주문 번호',
  tradeNoLabel: '거래 번호',
  channelLabel: '결제 수단',
  settledAtLabel: '날짜',
  entitlementLabel: '상태',
  verifiedGranted: '결제 후 지급 완료',
  doneBtn: '완료',
  copiedToast: '{label} 복사됨',
  emptyTitle: '아직 구매 내역이 없어요',
  emptyBody: '구매한 상품과 주문 번호가 여기에 표시돼요.',
};
