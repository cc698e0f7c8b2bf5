/*
 * Gives Japanese names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * WECHAT_PAY has a name but no subtitle, so lookups cannot assume both.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'クレジットカード',
    JCB: 'JCBカード',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Pix 即時決済',
  },
  subtitles: {
    ALIPAY_CN: 'QRコードまたはアプリで支払い',
    CARD: '世界各国のクレジット・デビットカード',
    JCB: 'JCBブランドのクレジットカード',
    APPLEPAY: '顔や指紋の認証ですぐに支払い',
    GOOGLEPAY: 'Googleアカウントでワンタップ払い',
    PIX: 'ブラジル中央銀行の即時決済',
  },
};
