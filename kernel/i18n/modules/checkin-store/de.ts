/*
 * German check-in messages: one suggests checking the connection and retrying, the other reports
 * today's earlier check-in.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired:
    'Einchecken hat nicht geklappt. Prüfe deine Verbindung und versuche es noch einmal.',
  alreadyCheckedOther: 'Du hast heute schon eingecheckt, vielleicht auf einem anderen Gerät',
};
