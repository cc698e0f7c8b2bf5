/*
 * Holds the Spanish texts for checking, confirming or cancelling a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Pago con Stripe',
  checking: 'Comprobando tu pago…',
  paid: 'Pago confirmado',
  // The amount comes after a colon, so 'Pagado' need not agree with it.
  paidSum: (sum: string) => `Pagado: ${sum}`,
  paidBody: 'Tus créditos y tu membresía ya están listos. ¡Gracias!',
  cancelled: 'Pago cancelado',
  cancelledBody: 'No se te ha cobrado nada. Puedes elegir otro plan cuando quieras.',
};
