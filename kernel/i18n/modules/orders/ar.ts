/*
 * Supplies the Arabic wording for the order list, its refresh messages and the receipt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDERS_TEXTS } from './en';

/**
 * {count} and {label} are literal tokens to keep unchanged. Putting the number after a colon
 * avoids choosing among the Arabic plural forms.
 */
export const orders: TextsOf<typeof ORDERS_TEXTS> = {
  syncing: 'جارٍ التحديث…',
  countReceipts: 'الطلبات: {count}',
  refreshBtn: 'تحديث',
  refreshOrdersA11y: 'تحديث طلباتك',
  syncedToast: 'طلباتك محدّثة',
  syncMissedToast: 'تعذّر الوصول إلى طلباتك، حاول مجددًا',
  completed: 'مكتمل',
  pending: 'غير مكتمل',
  receiptHeader: 'الإيصال',
  productLabel: 'المنتج',
  orderIdLabel: 'رقم الطلب',
  tradeNoLabel: 'رقم المعاملة',
  channelLabel: 'طريقة الدفع',
  settledAtLabel: 'التاريخ',
  entitlementLabel: 'الحالة',
  verifiedGranted: 'تم الدفع والإضافة',
  doneBtn: 'تم',
  copiedToast: 'تم نسخ {label}',
  emptyTitle: 'لا توجد مشتريات بعد',
  emptyBody: 'ستظهر مشترياتك هنا مع رقم كل طلب.',
};
