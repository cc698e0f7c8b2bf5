/*
 * Swedish labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The abbreviation "d" stands for both singular and plural, so 1 gives 1 d kvar and 12 gives 12 d
 * kvar from the same string.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Mina prenumerationer',
  subscriptionsBtn: 'Prenumerationer',
  emptyTitle: 'Inga aktiva prenumerationer',
  emptyHint: 'Köp appar eller molntjänster med krediter i Appcenter så visas de här',
  daysRemaining: '{days} d kvar',
  expiresAt: 'Går ut: {date}',
  paidAmount: 'Betalt: {credits} krediter',
  openApp: 'Öppna appen',
  serviceLabels: {
    annual: 'Årslicens',
    customDomain: 'Egen domän och CDN',
    vectorStorage: 'Mer kunskapsutrymme',
    dedicatedRuntime: 'Egen körmiljö',
    cloudSnapshot: 'Molnkopior',
    spotlightPin: 'Utvald plats',
    sourceExport: 'Export av källkod',
    defaultService: 'Molntjänst',
  },
};
