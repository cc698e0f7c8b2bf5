/*
 * Gives Arabic names and subtitles for payment methods, grouped by purpose and keyed by method
 * code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Alipay and WeChat Pay are written in Arabic script, while JCB, Pix and Google stay in Latin
 * letters.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'علي باي',
    CARD: 'بطاقة ائتمان',
    JCB: 'بطاقة JCB',
    WECHAT_PAY: 'وي تشات باي',
    PIX: 'دفع فوري عبر Pix',
  },
  subtitles: {
    ALIPAY_CN: 'امسح رمز QR أو افتح التطبيق',
    CARD: 'بطاقات الائتمان والخصم من كل العالم',
    JCB: 'بطاقات JCB الائتمانية الدولية',
    APPLEPAY: 'ادفع ببصمة الوجه أو الإصبع',
    GOOGLEPAY: 'بلمسة واحدة من حسابك في Google',
    PIX: 'تحويل فوري من البنك المركزي البرازيلي',
  },
};
