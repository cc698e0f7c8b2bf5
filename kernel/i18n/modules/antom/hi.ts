import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'क्रेडिट कार्ड',
    JCB: 'JCB कार्ड',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix से तुरंत भुगतान',
  },
};
