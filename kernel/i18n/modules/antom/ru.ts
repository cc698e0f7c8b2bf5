/*
 * Gives Russian names and subtitles for payment methods, keyed by untranslated method codes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ANTOM_TEXTS } from './en';

/**
 * Names and subtitles are separate groups with different key sets; for instance, GOOGLEPAY occurs
 * only among the subtitles.
 */
export const antom: TextsOf<typeof ANTOM_TEXTS> = {
  names: {
    ALIPAY_CN: 'Alipay',
    CARD: 'Кредитная карта',
    JCB: 'Карта JCB',
    WECHAT_PAY: 'WeChat Pay',
    PIX: 'Мгновенный платёж Pix',
  },
  subtitles: {
    ALIPAY_CN: 'Отсканируйте QR-код или откройте приложение',
    CARD: 'Кредитные и дебетовые карты всего мира',
    JCB: 'Международные кредитные карты JCB',
    APPLEPAY: 'Оплата по лицу или отпечатку пальца',
    GOOGLEPAY: 'В одно касание через аккаунт Google',
    PIX: 'Мгновенный платёж Центробанка Бразилии',
  },
};
