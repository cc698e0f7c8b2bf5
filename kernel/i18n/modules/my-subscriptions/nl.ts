/*
 * Dutch labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day count follows its label, so 1 gives Dagen over: 1 and no singular form is needed. Token
 * names stay in English, as in the source texts.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Mijn abonnementen',
  subscriptionsBtn: 'Abonnementen',
  emptyTitle: 'Geen actieve abonnementen',
  emptyHint: 'Koop apps of clouddiensten met credits in het Appcentrum, dan staan ze hier',
  daysRemaining: 'Dagen over: {days}',
  expiresAt: 'Verloopt op: {date}',
  paidAmount: 'Betaald: {credits} credits',
  openApp: 'App openen',
  serviceLabels: {
    annual: 'Jaarlicentie',
    customDomain: 'Eigen domein en CDN',
    vectorStorage: 'Meer kennisruimte',
    dedicatedRuntime: 'Eigen omgeving',
    cloudSnapshot: 'Cloudback-ups',
    spotlightPin: 'Uitgelichte plek',
    sourceExport: 'Broncode-export',
    defaultService: 'Clouddienst',
  },
};
