/*
 * Dutch texts for the hosting choice: who may use the creation, what making it costs, and five
 * plans with a name and a description. It is static data, with the English table used only as a
 * type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * A slot like {usd} is ordinary text in this table, so a translated or misspelled slot name would
 * no longer match the one in other languages. The 90% and ~$10 figures occur in both
 * recYearlyBadge and private_yearly.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Maken kost {credits} credits (~{usd})',
  balance: 'Saldo: {balance}',
  title: 'Wie mag hem gebruiken?',
  planFree: 'Altijd gratis',
  planYearly: '1,000 credits/jaar',
  planMonthly: '{credits} credits/maand',
  recFreeBadge: 'Aanbevolen',
  recYearlyBadge: '90% korting · ~$10/jaar',
  plans: {
    shared_free: {
      name: 'Openbaar',
      description:
        'Voor iedereen, voor jou altijd gratis, en de helft van elke verkoop krijg je in credits',
    },
    private_monthly_light: {
      name: 'Privé licht',
      description: 'Alleen jij ziet hem, met weinig rekenkracht',
    },
    private_monthly_standard: {
      name: 'Privé standaard',
      description: 'Alleen voor jou, ook snel als het druk is',
    },
    private_monthly_pro: {
      name: 'Privé pro',
      description: 'Voor bedrijven, met eigen rekenkracht voor AI',
    },
    private_yearly: {
      name: 'Privé exclusief',
      description: 'Een jaar alleen voor jou, 90% goedkoper (~$10/jaar) en heel betrouwbaar',
    },
  },
};
