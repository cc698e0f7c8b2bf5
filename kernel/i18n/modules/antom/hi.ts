/*
 * Gives Hindi names and subtitles for payment methods, with method codes left untranslated as
 * keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Brand names stay in Latin script inside Hindi sentences, so they look the same in names and
 * subtitles.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'क्रेडिट कार्ड',
    JCB: 'JCB कार्ड',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix से तुरंत भुगतान',
  },
  subtitles: {
    ALIPAY_CN: 'QR कोड स्कैन करें या ऐप खोलें',
    CARD: 'दुनिया भर के क्रेडिट और डेबिट कार्ड',
    JCB: 'JCB के अंतरराष्ट्रीय क्रेडिट कार्ड',
    APPLEPAY: 'चेहरे या फ़िंगरप्रिंट से तुरंत भुगतान',
    GOOGLEPAY: 'Google खाते से एक टैप में भुगतान',
    PIX: 'ब्राज़ील के केंद्रीय बैंक का तुरंत भुगतान',
  },
};
