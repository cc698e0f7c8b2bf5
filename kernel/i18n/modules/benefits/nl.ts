/*
 * Dutch benefits texts in the je form; the retry message says the level still could not be checked
 * and suggests trying again shortly.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Voordelen van je lidmaatschap',
  tierPending: 'Je niveau wordt gecontroleerd',
  tierUnreached: 'Je niveau kon niet worden gecontroleerd',
  tierRetryUnreached: 'Je niveau kon nog steeds niet worden gecontroleerd. Probeer het zo opnieuw',
};
