/*
 * Swedish texts for membership plans, prices and renewal; the functions insert their arguments
 * into fixed wording without formatting them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Månadsvis',
  yearly: 'Årsvis',
  basic: 'Standard',
  basicBody: 'Skapa och upptäck direkt',
  basicFeatures: [
    'Prova allt du kan skapa',
    'Se Upptäck och alla kanaler',
    'Favoriter och data följer med dig',
  ],
  current: 'Nuvarande',
  renews: (date: string) => `Förnyas ${date}`,
  upgrade: 'Uppgradera',
  switchToYearly: 'Byt till årsvis',
  switchToMonthly: 'Byt till månadsvis',
  changeTier: 'Byt till den här nivån',
  saveNote: (amount: string) => `Spara ${amount} per år`,
  perMonth: (price: string) => `${price} per månad`,
  // Takes whole percent, so 20 gives "Spara 20 %", with the space Swedish puts before the sign.
  savePercent: (percent: number) => `Spara ${percent} %`,
  yearlyPitch: (amount: string) => `Betala årsvis och spara upp till ${amount}`,
  tierRetry: 'Kontrollera igen',
  // Without a date the text says it starts after the current plan, rather than stopping at
  // "Börjar".
  starts: (date: string) => (date ? `Börjar ${date}` : 'Börjar efter din nuvarande plan'),
  runsUntil: (tier: string, date: string) => `${tier} gäller till ${date}. Sedan kan du byta.`,
};
