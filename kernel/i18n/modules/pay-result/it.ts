/*
 * Holds the Italian texts shown while a Stripe payment is checked and once it is confirmed or
 * cancelled.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Pagamento con Stripe',
  checking: 'Verifica del pagamento…',
  paid: 'Pagamento confermato',
  // The sum is inserted without any number formatting.
  paidSum: (sum: string) => `Pagato: ${sum}`,
  paidBody: 'Crediti e abbonamento sono pronti. Grazie!',
  cancelled: 'Pagamento annullato',
  cancelledBody: 'Non ti è stato addebitato nulla. Puoi scegliere di nuovo quando vuoi.',
};
