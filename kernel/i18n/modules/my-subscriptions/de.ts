/*
 * German labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day count follows its label, so 1 gives Tage übrig: 1. The end date follows "am", so it has
 * to be a calendar date to read correctly.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Meine Abos',
  subscriptionsBtn: 'Abos',
  emptyTitle: 'Noch keine Apps oder Dienste gekauft',
  emptyHint: 'Kaufe im App-Center Apps oder Cloud-Dienste mit Credits, dann stehen sie hier',
  daysRemaining: 'Tage übrig: {days}',
  expiresAt: 'Endet am {date}',
  paidAmount: 'Bezahlt: {credits} Credits',
  openApp: 'App öffnen',
  serviceLabels: {
    annual: 'Jahreslizenz',
    customDomain: 'Eigene Domain und CDN',
    vectorStorage: 'Mehr Platz für Wissen',
    dedicatedRuntime: 'Eigene Laufumgebung',
    cloudSnapshot: 'Cloud-Sicherungen',
    spotlightPin: 'Empfohlener Platz',
    sourceExport: 'Quellcode-Export',
    defaultService: 'Cloud-Dienst',
  },
};
