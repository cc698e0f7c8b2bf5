/*
 * Gives Swedish names and subtitles for payment methods, as static data with type-only imports.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * CARD is named "Kreditkort", but its subtitle widens this to debit cards, so the two lines
 * complement each other.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kreditkort',
    JCB: 'JCB-kort',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Direktbetalning med Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Skanna QR-koden eller öppna appen',
    CARD: 'Kredit- och betalkort från hela världen',
    JCB: 'Internationella JCB-kreditkort',
    APPLEPAY: 'Betala med ansikte eller fingeravtryck',
    GOOGLEPAY: 'Med ett tryck via ditt Google-konto',
    PIX: 'Direktbetalning via Brasiliens centralbank',
  },
};
