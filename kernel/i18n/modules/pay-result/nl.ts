/*
 * Holds the Dutch texts for a Stripe payment; the confirmed message says credits are ready, so it
 * belongs after a successful check.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Betaling via Stripe',
  checking: 'Je betaling wordt gecontroleerd…',
  paid: 'Betaling bevestigd',
  paidSum: (sum: string) => `Betaald: ${sum}`,
  paidBody: 'Je credits en lidmaatschap staan klaar. Bedankt!',
  cancelled: 'Betaling geannuleerd',
  cancelledBody: 'Er is niets afgeschreven. Je kunt altijd opnieuw kiezen.',
};
