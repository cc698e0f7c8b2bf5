/*
 * Hindi labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The word for day has the same form after one or many, so a single string serves both: 1 gives 1
 * दिन बाकी and 12 gives 12 दिन बाकी.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'मेरी सदस्यताएँ',
  subscriptionsBtn: 'सदस्यताएँ',
  emptyTitle: 'कोई चालू सदस्यता नहीं',
  emptyHint: 'ऐप सेंटर में क्रेडिट से ऐप या क्लाउड सेवाएँ खरीदें, वे यहाँ दिखेंगी',
  daysRemaining: '{days} दिन बाकी',
  expiresAt: 'समाप्ति: {date}',
  paidAmount: 'भुगतान: {credits} क्रेडिट',
  openApp: 'ऐप खोलें',
  serviceLabels: {
    annual: 'सालाना लाइसेंस',
    customDomain: 'अपना डोमेन और CDN',
    vectorStorage: 'नॉलेज बेस की अतिरिक्त जगह',
    dedicatedRuntime: 'ऐप का अपना सर्वर',
    cloudSnapshot: 'क्लाउड बैकअप',
    spotlightPin: 'चुनिंदा जगह',
    sourceExport: 'सोर्स कोड एक्सपोर्ट',
    defaultService: 'क्लाउड सेवा',
  },
};
