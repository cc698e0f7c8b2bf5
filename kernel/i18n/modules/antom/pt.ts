/*
 * Gives Portuguese names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * The PIX subtitle says just "Banco Central", without naming the country as the other translations
 * do.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Cartão de crédito',
    JCB: 'Cartão JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix na hora',
  },
  subtitles: {
    ALIPAY_CN: 'Escaneie o QR code ou abra o app',
    CARD: 'Cartões de crédito e débito do mundo todo',
    JCB: 'Cartões de crédito internacionais JCB',
    APPLEPAY: 'Pague com o rosto ou a digital',
    GOOGLEPAY: 'Com um toque pela conta Google',
    PIX: 'Pagamento instantâneo do Banco Central',
  },
};
