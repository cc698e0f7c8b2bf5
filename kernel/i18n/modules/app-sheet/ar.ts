/*
 * Arabic wording for buying an app. Amounts are phrased as part of "رصيدك", which avoids a counted
 * noun that would change with the number.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'اشترِ مقابل {credits} من رصيدك',
  buyNote: 'للاستخدام مدة سنة',
  insufficientCredits: 'السعر {required} ورصيدك {balance}',
  unlockedSuccess: 'تم الشراء، وخُصم {credits} من رصيدك',
  buyFailed: 'لم يتم الشراء. حاول بعد قليل',
  bought: 'تم شراؤه',
  ownApp: 'تطبيقك',
};
