import { defineTexts } from '@/kernel/i18n/define-texts';

export const ANTOM_TEXTS = defineTexts('antom', {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Credit Card',
    JCB: 'JCB Card',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix Instant Pay',
  },
});
