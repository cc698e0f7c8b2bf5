/*
 * Gives Dutch names and subtitles for payment methods, typed from the English texts without
 * importing them at runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * The reader is addressed with the informal "je", which further subtitles should follow.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Creditcard',
    JCB: 'JCB-kaart',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Directe Pix-betaling',
  },
  subtitles: {
    ALIPAY_CN: 'Scan de QR-code of open de app',
    CARD: 'Creditcards en betaalpassen van over de hele wereld',
    JCB: 'Internationale JCB-creditcards',
    APPLEPAY: 'Betaal met je gezicht of vingerafdruk',
    GOOGLEPAY: 'Met één tik via je Google-account',
    PIX: 'Directe betaling via de Braziliaanse centrale bank',
  },
};
