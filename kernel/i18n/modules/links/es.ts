/*
 * Spanish messages for payment results, returning to the app and unavailable content, using
 * informal tu.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Pago confirmado',
  checkingOrder: 'Aún estamos comprobando tu pedido',
  returnedApp: 'De vuelta en Orvanta',
  contentAway: 'No se puede abrir este contenido ahora',
};
