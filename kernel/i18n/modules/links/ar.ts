/*
 * Arabic messages for payment results, returning to the app and content that can't be opened.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'تم تأكيد الدفع',
  checkingOrder: 'لا يزال طلبك قيد التحقق',
  returnedApp: 'عدت إلى Orvanta',
  contentAway: 'يتعذّر فتح هذا المحتوى الآن',
};
