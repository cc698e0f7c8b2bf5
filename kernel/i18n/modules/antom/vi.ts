/*
 * Gives Vietnamese names and subtitles for payment methods, with the English texts serving as the
 * compile-time shape.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Only ALIPAY_CN, CARD, JCB and PIX have entries in both groups.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Thẻ tín dụng',
    JCB: 'Thẻ JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Thanh toán tức thì Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Quét mã QR hoặc mở ứng dụng',
    CARD: 'Thẻ tín dụng và ghi nợ toàn cầu',
    JCB: 'Thẻ tín dụng quốc tế JCB',
    APPLEPAY: 'Thanh toán bằng khuôn mặt hoặc vân tay',
    GOOGLEPAY: 'Một chạm với tài khoản Google',
    PIX: 'Thanh toán tức thì của Ngân hàng Trung ương Brazil',
  },
};
