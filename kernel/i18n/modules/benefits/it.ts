/*
 * Italian benefits texts, where “Ancora” marks the repeated failure so that a retry does not seem
 * to have done nothing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Vantaggi dell’abbonamento',
  tierPending: 'Verifica del tuo livello in corso',
  tierUnreached: 'Impossibile verificare il tuo livello',
  tierRetryUnreached: 'Ancora impossibile verificare il tuo livello. Riprova tra poco',
};
