import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'اشترِ مقابل {credits} رصيد',
  buyNote: 'للاستخدام مدة سنة',
  insufficientCredits: 'السعر {required} رصيد ولديك {balance}',
  unlockedSuccess: 'تم الشراء مقابل {credits} رصيد',
  buyFailed: 'لم يتم الشراء. حاول بعد قليل',
  bought: 'تم شراؤه',
  ownApp: 'تطبيقك',
};
