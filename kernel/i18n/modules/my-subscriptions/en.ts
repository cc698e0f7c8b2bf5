/*
 * Defines the English subscription texts, whose type the translations in the other languages are
 * checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * A key or token changed here has to be changed in the translations too. The braces are literal
 * characters, so {days} stays in the string until replaced; 12 then gives 12d left.
 */
export const MY_SUBSCRIPTIONS_TEXTS = defineTexts('mySubscriptions', {
  sheetTitle: 'My Active Subscriptions',
  subscriptionsBtn: 'Subscriptions',
  emptyTitle: 'No Active Subscriptions',
  emptyHint: 'Explore and unlock premium apps or cloud services with compute credits in App Center',
  daysRemaining: '{days}d left',
  expiresAt: 'Expires: {date}',
  paidAmount: 'Paid: {credits} pts',
  openApp: 'Launch App',
  serviceLabels: {
    annual: 'Annual License',
    customDomain: 'Custom Domain & CDN',
    vectorStorage: 'Vector Knowledge Expansion',
    dedicatedRuntime: 'Dedicated Sandbox',
    cloudSnapshot: 'Cloud Snapshot Roaming',
    spotlightPin: 'Featured Spotlight',
    sourceExport: 'Source Code Export',
    defaultService: 'Cloud Service',
  },
});
