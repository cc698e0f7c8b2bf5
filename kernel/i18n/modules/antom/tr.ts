/*
 * Gives Turkish names and subtitles for payment methods, keyed by untranslated method codes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Forms such as "Yüzün" and "hesabınla" address the reader informally, so added subtitles should
 * match.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kredi kartı',
    JCB: 'JCB kartı',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix ile anında ödeme',
  },
  subtitles: {
    ALIPAY_CN: 'QR kodunu tara veya uygulamayı aç',
    CARD: 'Tüm dünyadan kredi ve banka kartları',
    JCB: 'Uluslararası JCB kredi kartları',
    APPLEPAY: 'Yüzün veya parmak izinle öde',
    GOOGLEPAY: 'Google hesabınla tek dokunuşta öde',
    PIX: 'Brezilya Merkez Bankası anında ödeme',
  },
};
