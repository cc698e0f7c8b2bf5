import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kreditkort',
    JCB: 'JCB-kort',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Direktbetalning med Pix',
  },
};
