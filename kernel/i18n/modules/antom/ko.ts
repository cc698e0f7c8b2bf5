/*
 * Gives Korean names and subtitles for payment methods, keyed by method code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Alipay and WeChat Pay are spelled in Hangul, whereas JCB, Pix and Google remain Latin.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: '알리페이',
    CARD: '신용카드',
    JCB: 'JCB 카드',
    WECHAT_PAY: '위챗페이',
    PIX: 'Pix 즉시 결제',
  },
  subtitles: {
    ALIPAY_CN: 'QR 코드 스캔 또는 앱으로 결제',
    CARD: '전 세계 신용카드와 체크카드',
    JCB: 'JCB 해외 신용카드',
    APPLEPAY: '얼굴이나 지문으로 바로 결제',
    GOOGLEPAY: 'Google 계정으로 한 번에 결제',
    PIX: '브라질 중앙은행 실시간 결제',
  },
};
