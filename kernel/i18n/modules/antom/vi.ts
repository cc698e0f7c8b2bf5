import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Thẻ tín dụng',
    JCB: 'Thẻ JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Thanh toán tức thì Pix',
  },
};
