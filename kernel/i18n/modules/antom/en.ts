/*
 * Defines the English payment-method texts whose type the translations are checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Changing a key here changes the type required of each translation, so they must be updated
 * together.
 */
export const ANTOM_TEXTS = defineTexts('antom', {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Credit Card',
    JCB: 'JCB Card',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix Instant Pay',
  },
  subtitles: {
    ALIPAY_CN: 'Scan QR code & app one-tap launch',
    CARD: 'Global credit and debit cards',
    JCB: 'JCB International Credit Scheme',
    APPLEPAY: 'Biometric instant checkout',
    GOOGLEPAY: 'One-click Google account pay',
    PIX: 'Central Bank of Brazil instant settlement',
  },
});
