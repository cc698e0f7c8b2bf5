/*
 * Holds the Swedish texts for a Stripe payment; its keys match the English ones, since callers
 * look texts up by key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Betalning med Stripe',
  checking: 'Kontrollerar din betalning…',
  paid: 'Betalningen är bekräftad',
  paidSum: (sum: string) => `Betalt: ${sum}`,
  paidBody: 'Dina krediter och ditt medlemskap är klara. Tack!',
  cancelled: 'Betalningen avbröts',
  cancelledBody: 'Inget har dragits. Du kan välja igen när du vill.',
};
