import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Creditcard',
    JCB: 'JCB-kaart',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Directe Pix-betaling',
  },
};
