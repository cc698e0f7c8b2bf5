/*
 * Gives Spanish names and subtitles for payment methods, with the codes kept as keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Subtitles address the reader informally ("tu cara", "tu cuenta"), so new lines should keep that
 * form to read consistently.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Tarjeta de crédito',
    JCB: 'Tarjeta JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pago instantáneo Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Escanea el código QR o abre la app',
    CARD: 'Tarjetas de crédito y débito de todo el mundo',
    JCB: 'Tarjetas de crédito internacionales JCB',
    APPLEPAY: 'Paga con tu cara o tu huella',
    GOOGLEPAY: 'Con un toque desde tu cuenta de Google',
    PIX: 'Pago instantáneo del Banco Central de Brasil',
  },
};
