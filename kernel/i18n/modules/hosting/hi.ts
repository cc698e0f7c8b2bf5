/*
 * Hindi texts for choosing who may use a creation and what it costs: the creation price and
 * balance, the price labels and badges, then a name and description per plan.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * `planMonthly` takes its price from `{credits}`, while `planYearly` always says 1,000. The 90%
 * saving and ~$10 a year stand in both the badge and the `private_yearly` description, so they
 * change as a pair.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'बनाने की लागत: {credits} क्रेडिट (~{usd})',
  balance: 'बैलेंस: {balance}',
  title: 'कौन इस्तेमाल कर सकता है?',
  planFree: 'हमेशा मुफ़्त',
  planYearly: '1,000 क्रेडिट/साल',
  planMonthly: '{credits} क्रेडिट/माह',
  recFreeBadge: 'सुझाया गया',
  recYearlyBadge: '90% बचत · ~$10/साल',
  plans: {
    shared_free: {
      name: 'सार्वजनिक',
      description: 'सबके लिए खुला, आपके लिए हमेशा मुफ़्त, और हर बिक्री का आधा क्रेडिट में आपका',
    },
    private_monthly_light: {
      name: 'निजी लाइट',
      description: 'सिर्फ़ आपको दिखता है, कम कंप्यूटिंग क्षमता',
    },
    private_monthly_standard: {
      name: 'निजी स्टैंडर्ड',
      description: 'सिर्फ़ आपके लिए, ज़्यादा इस्तेमाल में भी तेज़',
    },
    private_monthly_pro: {
      name: 'निजी प्रो',
      description: 'कंपनियों के लिए, AI की अलग क्षमता के साथ',
    },
    private_yearly: {
      name: 'निजी एक्सक्लूसिव',
      description: 'एक साल सिर्फ़ आपके लिए, 90% सस्ता (~$10/साल) और बहुत भरोसेमंद',
    },
  },
};
