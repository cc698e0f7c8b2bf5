/*
 * Norwegian labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The abbreviation "d" stands for both singular and plural, so 1 gives 1 d igjen and 12 gives 12 d
 * igjen from the same string.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Abonnementene mine',
  subscriptionsBtn: 'Abonnementer',
  emptyTitle: 'Ingen aktive abonnementer',
  emptyHint: 'Kjøp apper eller skytjenester med kreditter i Appsenter, så står de her',
  daysRemaining: '{days} d igjen',
  expiresAt: 'Utløper: {date}',
  paidAmount: 'Betalt: {credits} kreditter',
  openApp: 'Åpne appen',
  serviceLabels: {
    annual: 'Årslisens',
    customDomain: 'Eget domene og CDN',
    vectorStorage: 'Mer kunnskapsplass',
    dedicatedRuntime: 'Eget kjøremiljø',
    cloudSnapshot: 'Skykopier',
    spotlightPin: 'Fremhevet plass',
    sourceExport: 'Eksport av kildekode',
    defaultService: 'Skytjeneste',
  },
};
