/*
 * Holds the French texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Paiement Stripe',
  checking: 'Vérification du paiement…',
  paid: 'Paiement confirmé',
  paidSum: (sum: string) => `Payé\u00a0: ${sum}`,
  paidBody: 'Vos crédits et votre abonnement sont prêts. Merci\u00a0!',
  cancelled: 'Paiement annulé',
  cancelledBody: 'Rien n’a été débité. Vous pouvez choisir une formule quand vous voulez.',
};
