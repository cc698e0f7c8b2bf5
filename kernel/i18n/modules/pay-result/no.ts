/*
 * Holds the Norwegian texts for a Stripe payment that is being checked, confirmed or cancelled.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Betaling med Stripe',
  checking: 'Sjekker betalingen din…',
  paid: 'Betalingen er bekreftet',
  // Currency and separators must already be in the sum.
  paidSum: (sum: string) => `Betalt: ${sum}`,
  paidBody: 'Kredittene og medlemskapet ditt er klare. Takk!',
  cancelled: 'Betalingen ble avbrutt',
  cancelledBody: 'Du er ikke belastet. Du kan velge på nytt når som helst.',
};
