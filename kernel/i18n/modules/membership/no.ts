/*
 * Norwegian texts for membership plans, prices and renewal; the functions only insert their
 * arguments into fixed wording.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Månedlig',
  yearly: 'Årlig',
  basic: 'Standard',
  basicBody: 'Lag og oppdag med en gang',
  basicFeatures: [
    'Prøv alt du kan lage',
    'Se Utforsk og alle kanalene',
    'Favoritter og data følger deg',
  ],
  current: 'Nåværende',
  renews: (date: string) => `Fornyes ${date}`,
  upgrade: 'Oppgrader',
  switchToYearly: 'Bytt til årlig',
  switchToMonthly: 'Bytt til månedlig',
  changeTier: 'Bytt til dette nivået',
  saveNote: (amount: string) => `Spar ${amount} i året`,
  perMonth: (price: string) => `${price} per måned`,
  // Takes whole percent, so 20 gives "Spar 20 %", with the space Norwegian puts before the sign.
  savePercent: (percent: number) => `Spar ${percent} %`,
  yearlyPitch: (amount: string) => `Betal årlig og spar opptil ${amount}`,
  tierRetry: 'Sjekk igjen',
  // Without a date the text says it starts after the plan the reader has now, not just "Starter".
  starts: (date: string) => (date ? `Starter ${date}` : 'Starter etter planen du har nå'),
  runsUntil: (tier: string, date: string) => `${tier} gjelder til ${date}. Etter det kan du bytte.`,
};
