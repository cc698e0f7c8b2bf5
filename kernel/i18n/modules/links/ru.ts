/*
 * Russian messages for payment results, returning to the app and unavailable content, using polite
 * Вы.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Оплата подтверждена',
  checkingOrder: 'Заказ ещё проверяется',
  returnedApp: 'Вы снова в Orvanta',
  contentAway: 'Сейчас не удаётся открыть этот материал',
};
