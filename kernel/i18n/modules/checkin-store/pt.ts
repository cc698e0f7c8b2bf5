/*
 * Portuguese check-in messages, offering a retry after failure but none when today's check-in
 * exists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Não foi possível fazer o check-in. Verifique sua conexão e tente de novo.',
  alreadyCheckedOther: 'Você já fez o check-in de hoje, talvez em outro aparelho',
};
