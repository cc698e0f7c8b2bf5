/*
 * Simplified Chinese titles and messages for store purchase problems.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * Payment terms differ from the Traditional table, for example bank card here against credit card
 * there, so converting characters is not enough.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: '你已拥有',
  alreadyOwnedMsg: '你已在商店购买过此商品，恢复购买后即可在这里使用。',
  skuNotFoundTitle: '暂不可用',
  skuNotFoundMsg: '商店目前没有提供此商品，请稍后再试。',
  switchedAntomTitle: '此处无法使用商店支付',
  switchedAntomMsg: '你可以改用银行卡或电子钱包支付。',
  serviceUnavailableTitle: '{service} 不可用',
  serviceUnavailableMsg: '{service} 未能完成操作（{code}），请稍后再试。',
  okBtn: '好',
};
