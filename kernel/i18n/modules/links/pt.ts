/*
 * Brazilian Portuguese messages for a confirmed payment, an order under check, returning and
 * unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Pagamento confirmado',
  checkingOrder: 'Seu pedido ainda está sendo verificado',
  returnedApp: 'De volta ao Orvanta',
  contentAway: 'Não é possível abrir este conteúdo agora',
};
