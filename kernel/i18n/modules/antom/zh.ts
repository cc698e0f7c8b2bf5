import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: '支付宝',
    CARD: '信用卡',
    JCB: 'JCB 卡',
    WECHAT_PAY: '微信支付',
    PIX: 'Pix 即时支付',
  },
};
