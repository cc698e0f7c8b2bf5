/*
 * Spanish check-in messages, worded around getting the day's reward rather than the act of
 * checking in.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'No se pudo conseguir tu recompensa. Revisa tu conexión e inténtalo de nuevo.',
  alreadyCheckedOther: 'Ya tienes la recompensa de hoy, quizá desde otro dispositivo',
};
