import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Paiement Stripe',
  checking: 'Vérification du paiement…',
  paid: 'Paiement confirmé',
  paidSum: (sum: string) => `Payé : ${sum}`,
  paidBody: 'Vos crédits et votre abonnement sont prêts. Merci !',
  cancelled: 'Paiement annulé',
  cancelledBody: 'Rien n’a été débité. Vous pouvez choisir une formule quand vous voulez.',
};
