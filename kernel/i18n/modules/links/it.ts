/*
 * Italian messages for payment results, returning to the app and unavailable content, using the
 * informal tuo.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Pagamento confermato',
  checkingOrder: 'Il tuo ordine è ancora in verifica',
  returnedApp: 'Sei di nuovo su Orvanta',
  contentAway: 'Impossibile aprire questo contenuto al momento',
};
