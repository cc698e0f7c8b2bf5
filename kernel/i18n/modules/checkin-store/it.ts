/*
 * Italian check-in messages, phrased as collecting a bonus, for a failure and for a repeat.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Impossibile ritirare il bonus. Controlla la connessione e riprova.',
  alreadyCheckedOther: 'Hai già ritirato il bonus di oggi, forse su un altro dispositivo',
};
