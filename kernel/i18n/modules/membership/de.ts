/*
 * German texts for membership plans, prices and renewal, addressing the reader informally; the
 * functions insert their arguments unchanged.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Monatlich',
  yearly: 'Jährlich',
  basic: 'Standard',
  basicBody: 'Gleich loslegen: erstellen und entdecken',
  basicFeatures: [
    'Alles zum Erstellen ausprobieren',
    '„Entdecken“ und alle Kanäle ansehen',
    'Favoriten und Daten ziehen mit dir um',
  ],
  current: 'Aktuell',
  renews: (date: string) => `Verlängert sich am ${date}`,
  upgrade: 'Upgraden',
  switchToYearly: 'Zu jährlich wechseln',
  switchToMonthly: 'Zu monatlich wechseln',
  changeTier: 'Zu dieser Stufe wechseln',
  // The amount must arrive with its currency, since only the words around it are added.
  saveNote: (amount: string) => `${amount} im Jahr sparen`,
  perMonth: (price: string) => `${price} im Monat`,
  // Takes whole percent, so 20 gives "20 % sparen", with the space German puts before the sign.
  savePercent: (percent: number) => `${percent} % sparen`,
  yearlyPitch: (amount: string) => `Jährlich zahlen und bis zu ${amount} sparen`,
  tierRetry: 'Erneut prüfen',
  // With an empty date the text says it begins after the present plan, avoiding a dangling "am".
  starts: (date: string) => (date ? `Beginnt am ${date}` : 'Beginnt nach dem jetzigen Tarif'),
  runsUntil: (tier: string, date: string) =>
    `${tier} läuft bis ${date}. Danach kannst du wechseln.`,
};
