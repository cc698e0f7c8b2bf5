/*
 * Norwegian texts for the hosting choice, covering the creation cost, the balance, recommendation
 * badges and five plans. No code runs here beyond building one object, since both imports exist
 * for type checking only.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * The percent and dollar signs follow their numbers, as in "90 %" and "10 $". Keep that form in
 * recYearlyBadge and private_yearly alike, since both state the same yearly saving and price.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Å lage den koster {credits} kreditter (~{usd})',
  balance: 'Saldo: {balance}',
  title: 'Hvem kan bruke den?',
  planFree: 'Gratis for alltid',
  planYearly: '1,000 kreditter/år',
  planMonthly: '{credits} kreditter/md',
  recFreeBadge: 'Anbefalt',
  recYearlyBadge: 'Spar 90 % · ~10 $/år',
  plans: {
    shared_free: {
      name: 'Offentlig',
      description:
        'Åpen for alle, gratis for deg for alltid, og halvparten av hvert salg får du i kreditter',
    },
    private_monthly_light: {
      name: 'Privat lett',
      description: 'Bare du ser den, med lite regnekraft',
    },
    private_monthly_standard: {
      name: 'Privat standard',
      description: 'Bare for deg, rask også når det er mye bruk',
    },
    private_monthly_pro: {
      name: 'Privat pro',
      description: 'For bedrifter, med egen regnekraft for KI',
    },
    private_yearly: {
      name: 'Privat eksklusiv',
      description: 'Et år bare for deg, 90 % billigere (~10 $/år) og svært pålitelig',
    },
  },
};
