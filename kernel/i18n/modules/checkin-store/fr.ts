/*
 * French check-in messages, which speak of collecting a daily bonus and address the user formally.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Impossible de récupérer votre bonus. Vérifiez votre connexion et réessayez.',
  alreadyCheckedOther: 'Bonus du jour déjà récupéré, peut-être sur un autre appareil',
};
