/*
 * Dutch texts for membership plans, prices and renewal; arguments are inserted unchanged, so dates
 * and amounts must arrive formatted for display.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Per maand',
  yearly: 'Per jaar',
  basic: 'Standaard',
  basicBody: 'Maken en ontdekken, meteen aan de slag',
  basicFeatures: [
    'Probeer alles wat je kunt maken',
    'Bekijk ‘Ontdek’ en alle kanalen',
    'Je favorieten en gegevens gaan met je mee',
  ],
  current: 'Huidig',
  renews: (date: string) => `Wordt verlengd op ${date}`,
  upgrade: 'Upgraden',
  switchToYearly: 'Overstappen op per jaar',
  switchToMonthly: 'Overstappen op per maand',
  changeTier: 'Naar dit niveau',
  saveNote: (amount: string) => `Bespaar ${amount} per jaar`,
  perMonth: (price: string) => `${price} per maand`,
  // Takes whole percent: 20 gives "Bespaar 20%", while 0.2 would give "Bespaar 0.2%".
  savePercent: (percent: number) => `Bespaar ${percent}%`,
  yearlyPitch: (amount: string) => `Betaal per jaar en bespaar tot ${amount}`,
  tierRetry: 'Opnieuw controleren',
  // An empty date gives "after your current membership", a phrase without a verb, so it reads as a
  // label and not as a full sentence.
  starts: (date: string) => (date ? `Gaat in op ${date}` : 'Na je huidige lidmaatschap'),
  runsUntil: (tier: string, date: string) => `${tier} loopt tot ${date}. Daarna kun je wisselen.`,
};
