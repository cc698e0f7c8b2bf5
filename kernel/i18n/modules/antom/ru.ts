import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Кредитная карта',
    JCB: 'Карта JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Мгновенный платёж Pix',
  },
};
