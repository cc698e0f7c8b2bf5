/*
 * Gives Simplified Chinese names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Alipay and WeChat Pay carry their Chinese names, unlike JCB and Pix.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: '支付宝',
    CARD: '信用卡',
    JCB: 'JCB 卡',
    WECHAT_PAY: '微信支付',
    PIX: 'Pix 即时支付',
  },
  subtitles: {
    ALIPAY_CN: '扫码或打开 App 付款',
    CARD: '支持全球信用卡和借记卡',
    JCB: 'JCB 国际信用卡',
    APPLEPAY: '面容或指纹确认，即刻付款',
    GOOGLEPAY: '用 Google 账号一键付款',
    PIX: '巴西央行即时到账',
  },
};
