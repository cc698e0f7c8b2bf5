/*
 * Gives Italian names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * "l’app" and "l’impronta" use the curly apostrophe, which can sit in a single-quoted string
 * without a backslash.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Carta di credito',
    JCB: 'Carta JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pagamento immediato Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Scansiona il codice QR o apri l’app',
    CARD: 'Carte di credito e debito di tutto il mondo',
    JCB: 'Carte di credito internazionali JCB',
    APPLEPAY: 'Paga con il volto o l’impronta',
    GOOGLEPAY: 'Con un tocco dal tuo account Google',
    PIX: 'Pagamento istantaneo della Banca centrale del Brasile',
  },
};
