/*
 * Gives Indonesian names and subtitles for payment methods, as constant data checked through types
 * only.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * APPLEPAY and GOOGLEPAY appear under subtitles alone, so a code found there need not exist under
 * names.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Kartu kredit',
    JCB: 'Kartu JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pembayaran instan Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Pindai kode QR atau buka aplikasi',
    CARD: 'Kartu kredit dan debit dari seluruh dunia',
    JCB: 'Kartu kredit internasional JCB',
    APPLEPAY: 'Bayar dengan wajah atau sidik jari',
    GOOGLEPAY: 'Sekali ketuk dengan akun Google',
    PIX: 'Pembayaran instan Bank Sentral Brasil',
  },
};
