/*
 * Swedish benefits texts; both failure messages say the level could not be checked, and the second
 * adds advice to wait and retry.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Medlemsförmåner',
  tierPending: 'Kontrollerar din nivå',
  tierUnreached: 'Det gick inte att kontrollera din nivå',
  tierRetryUnreached: 'Det går fortfarande inte att kontrollera din nivå. Försök igen om en stund',
};
