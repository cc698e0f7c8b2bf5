/*
 * Gives Thai names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Brand names stay in Latin letters, set off by spaces because Thai does not otherwise separate
 * words.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'บัตรเครดิต',
    JCB: 'บัตร JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'ชำระทันทีด้วย Pix',
  },
  subtitles: {
    ALIPAY_CN: 'สแกนคิวอาร์โค้ดหรือเปิดแอป',
    CARD: 'บัตรเครดิตและเดบิตจากทั่วโลก',
    JCB: 'บัตรเครดิตระหว่างประเทศ JCB',
    APPLEPAY: 'จ่ายด้วยใบหน้าหรือลายนิ้วมือ',
    GOOGLEPAY: 'แตะครั้งเดียวด้วยบัญชี Google',
    PIX: 'ชำระเงินทันทีของธนาคารกลางบราซิล',
  },
};
