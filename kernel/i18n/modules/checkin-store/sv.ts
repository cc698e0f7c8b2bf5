/*
 * Swedish check-in messages that tell a connection problem apart from a check-in already made
 * today.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Det gick inte att checka in. Kontrollera anslutningen och försök igen.',
  alreadyCheckedOther: 'Du har redan checkat in idag, kanske på en annan enhet',
};
