/*
 * Turkish check-in messages in the informal address, for a failed attempt and a repeated one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Check-in yapılamadı. Bağlantını kontrol edip tekrar dene.',
  alreadyCheckedOther: 'Bugün zaten check-in yaptın, belki başka bir cihazda',
};
