import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kreditkarte',
    JCB: 'JCB-Karte',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix-Sofortzahlung',
  },
};
