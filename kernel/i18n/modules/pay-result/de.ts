/*
 * Holds the German texts for the Stripe payment result, addressing the user informally throughout.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Zahlung mit Stripe',
  checking: 'Deine Zahlung wird geprüft…',
  paid: 'Zahlung bestätigt',
  // Expects an amount already formatted with its currency, because it is inserted unchanged.
  paidSum: (sum: string) => `Bezahlt: ${sum}`,
  paidBody: 'Credits und Mitgliedschaft stehen bereit. Danke!',
  cancelled: 'Zahlung abgebrochen',
  cancelledBody: 'Es wurde nichts abgebucht. Du kannst jederzeit neu wählen.',
};
