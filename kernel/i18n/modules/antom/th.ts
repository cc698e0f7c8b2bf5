import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'บัตรเครดิต',
    JCB: 'บัตร JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'ชำระทันทีด้วย Pix',
  },
};
