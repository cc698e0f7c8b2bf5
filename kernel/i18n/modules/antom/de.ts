/*
 * Gives German names and subtitles for payment methods, looked up by untranslated method codes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * The two groups differ in keys: WECHAT_PAY has only a name, APPLEPAY and GOOGLEPAY only a
 * subtitle.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kreditkarte',
    JCB: 'JCB-Karte',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix-Sofortzahlung',
  },
  subtitles: {
    ALIPAY_CN: 'QR-Code scannen oder App öffnen',
    CARD: 'Kredit- und Debitkarten aus aller Welt',
    JCB: 'Internationale JCB-Kreditkarten',
    APPLEPAY: 'Mit Gesicht oder Fingerabdruck zahlen',
    GOOGLEPAY: 'Mit einem Fingertipp über das Google-Konto',
    PIX: 'Sofortüberweisung der brasilianischen Zentralbank',
  },
};
