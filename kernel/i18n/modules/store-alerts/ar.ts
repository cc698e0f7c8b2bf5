/*
 * Arabic titles and messages for store purchase problems, plus the button that dismisses them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * The braces in {service} and {code} are literal text here, not interpolation, so translate around
 * them and keep both names in Latin letters.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'لديك بالفعل',
  alreadyOwnedMsg: 'سبق أن اشتريت هذا من المتجر. استعد مشترياتك لاستخدامه هنا.',
  skuNotFoundTitle: 'غير متوفر',
  skuNotFoundMsg: 'لا يوفر المتجر هذا حاليًا. حاول لاحقًا.',
  switchedAntomTitle: 'الدفع عبر المتجر غير متاح هنا',
  switchedAntomMsg: 'يمكنك الدفع بالبطاقة أو المحفظة بدلًا من ذلك.',
  serviceUnavailableTitle: 'خدمة {service} غير متاحة',
  serviceUnavailableMsg: 'لم تكمل خدمة {service} العملية ({code}). حاول لاحقًا.',
  okBtn: 'حسنًا',
};
