/*
 * Dutch check-in messages: a failure asks for a retry, a repeat explains that today is done.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Inchecken is niet gelukt. Controleer je verbinding en probeer het opnieuw.',
  alreadyCheckedOther: 'Je hebt vandaag al ingecheckt, misschien op een ander apparaat',
};
