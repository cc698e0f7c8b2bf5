/*
 * Holds the Portuguese texts for a Stripe payment, with separate headings and body texts for the
 * confirmed and cancelled outcomes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Pagamento com Stripe',
  checking: 'Verificando seu pagamento…',
  paid: 'Pagamento confirmado',
  // An empty sum would leave the bare label 'Pago: '.
  paidSum: (sum: string) => `Pago: ${sum}`,
  paidBody: 'Seus créditos e sua assinatura já estão disponíveis. Obrigado!',
  cancelled: 'Pagamento cancelado',
  cancelledBody: 'Nada foi cobrado. Você pode escolher um plano quando quiser.',
};
