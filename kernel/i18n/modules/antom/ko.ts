import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: '알리페이',
    CARD: '신용카드',
    JCB: 'JCB 카드',
    WECHAT_PAY: '위챗페이',
    PIX: 'Pix 즉시 결제',
  },
};
