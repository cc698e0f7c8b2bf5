/*
 * German texts for choosing who may use an app and at what price. The creation cost and balance
 * come first, then short price labels and badges, then a name and description for each plan.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * "sie" in the title stands for the app, so a noun of another gender would need a new pronoun. The
 * 1,000 credits, 90 % and ~10 $ are fixed text and do not follow a price change.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Erstellen kostet {credits} Credits (~{usd})',
  balance: 'Guthaben: {balance}',
  title: 'Wer darf sie nutzen?',
  planFree: 'Dauerhaft gratis',
  planYearly: '1,000 Credits/Jahr',
  planMonthly: '{credits} Credits/Monat',
  recFreeBadge: 'Empfohlen',
  recYearlyBadge: '90 % sparen · ~10 $/Jahr',
  plans: {
    shared_free: {
      name: 'Öffentlich',
      description:
        'Für alle im App-Center, für dich dauerhaft gratis. Die Hälfte jedes Verkaufs bekommst du in Credits.',
    },
    private_monthly_light: {
      name: 'Privat Light',
      description: 'Nur für dich sichtbar, mit wenig Rechenleistung',
    },
    private_monthly_standard: {
      name: 'Privat Standard',
      description: 'Nur für dich, auch bei viel Betrieb schnell',
    },
    private_monthly_pro: {
      name: 'Privat Pro',
      description: 'Für Firmen, mit eigener Rechenleistung für KI',
    },
    private_yearly: {
      name: 'Privat exklusiv',
      description:
        'Ein Jahr nur für dich, 90 % günstiger (~10 $ im Jahr) und besonders zuverlässig',
    },
  },
};
