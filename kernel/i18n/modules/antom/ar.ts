import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'علي باي',
    CARD: 'بطاقة ائتمان',
    JCB: 'بطاقة JCB',
    WECHAT_PAY: 'وي تشات باي',
    PIX: 'دفع فوري عبر Pix',
  },
};
