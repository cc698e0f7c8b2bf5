/*
 * Gives French names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * The typographic apostrophe in "l’app" does not end the single-quoted string; a straight one
 * would need escaping.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Carte de crédit',
    JCB: 'Carte JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Paiement instantané Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Scannez le QR code ou ouvrez l’app',
    CARD: 'Cartes de crédit et de débit du monde entier',
    JCB: 'Cartes de crédit internationales JCB',
    APPLEPAY: 'Payez avec votre visage ou votre empreinte',
    GOOGLEPAY: 'En un geste avec votre compte Google',
    PIX: 'Virement instantané de la Banque centrale du Brésil',
  },
};
