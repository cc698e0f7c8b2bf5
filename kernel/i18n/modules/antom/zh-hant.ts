/*
 * Gives Traditional Chinese names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Wording differs from the Simplified version beyond its characters, for example 帳號 against 账号.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: '支付寶',
    CARD: '信用卡',
    JCB: 'JCB 卡',
    WECHAT_PAY: '微信支付',
    PIX: 'Pix 即時支付',
  },
  subtitles: {
    ALIPAY_CN: '掃描 QR Code 或開啟 App 付款',
    CARD: '支援全球信用卡和簽帳金融卡',
    JCB: 'JCB 國際信用卡',
    APPLEPAY: '以臉部或指紋確認，即時付款',
    GOOGLEPAY: '用 Google 帳號一鍵付款',
    PIX: '巴西央行即時到帳',
  },
};
