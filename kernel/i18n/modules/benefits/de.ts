/*
 * German benefits texts in the informal du form; the retry message adds “noch immer” to show that
 * the check failed again.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Vorteile der Mitgliedschaft',
  tierPending: 'Deine Stufe wird geprüft',
  tierUnreached: 'Deine Stufe ließ sich nicht prüfen',
  tierRetryUnreached:
    'Deine Stufe ließ sich noch immer nicht prüfen. Versuche es gleich noch einmal',
};
