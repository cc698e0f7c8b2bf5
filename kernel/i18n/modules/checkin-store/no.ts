/*
 * Norwegian check-in messages for a failed attempt and for a day that is already checked in.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Kunne ikke sjekke inn. Sjekk tilkoblingen og prøv igjen.',
  alreadyCheckedOther: 'Du har allerede sjekket inn i dag, kanskje på en annen enhet',
};
