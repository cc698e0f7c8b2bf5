/*
 * Gives Norwegian names and subtitles for payment methods, with fixed method codes as keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * The keys are identifiers, not wording: translating one would break its match with the
 * English-derived type.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kredittkort',
    JCB: 'JCB-kort',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Direktebetaling med Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Skann QR-koden eller åpne appen',
    CARD: 'Kreditt- og debetkort fra hele verden',
    JCB: 'Internasjonale JCB-kredittkort',
    APPLEPAY: 'Betal med ansikt eller fingeravtrykk',
    GOOGLEPAY: 'Med ett trykk via Google-kontoen',
    PIX: 'Direktebetaling fra Brasils sentralbank',
  },
};
