/*
 * Norwegian benefits texts; “fortsatt” separates the failed retry from the first failure, which
 * offers no advice.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Medlemsfordeler',
  tierPending: 'Sjekker nivået ditt',
  tierUnreached: 'Kunne ikke sjekke nivået ditt',
  tierRetryUnreached: 'Kan fortsatt ikke sjekke nivået ditt. Prøv igjen om litt',
};
