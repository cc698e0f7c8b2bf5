/*
 * Hindi titles and messages for store purchase problems, each message saying what happened and
 * what the user can do next.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * {service} opens its sentences and {code} sits in parentheses near the end; word order may
 * change, but the marker names must match the English ones.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'पहले से आपका है',
  alreadyOwnedMsg: 'आप इसे स्टोर से पहले ही खरीद चुके हैं। यहाँ इस्तेमाल के लिए खरीदारी बहाल करें।',
  skuNotFoundTitle: 'उपलब्ध नहीं',
  skuNotFoundMsg: 'स्टोर पर यह अभी उपलब्ध नहीं है। बाद में कोशिश करें।',
  switchedAntomTitle: 'यहाँ स्टोर से भुगतान नहीं हो सकता',
  switchedAntomMsg: 'आप कार्ड या वॉलेट से भुगतान कर सकते हैं।',
  serviceUnavailableTitle: '{service} उपलब्ध नहीं है',
  serviceUnavailableMsg: '{service} इसे पूरा नहीं कर सका ({code})। बाद में कोशिश करें।',
  okBtn: 'ठीक है',
};
