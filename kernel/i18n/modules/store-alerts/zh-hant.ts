/*
 * Traditional Chinese alert texts for store purchase problems, each a title and a message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * A space follows {service}, while {code} sits inside full-width parentheses; both markers stay in
 * English.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: '你已擁有',
  alreadyOwnedMsg: '你已在商店購買過此商品，恢復購買後即可在這裡使用。',
  skuNotFoundTitle: '暫不可用',
  skuNotFoundMsg: '商店目前沒有提供此商品，請稍後再試。',
  switchedAntomTitle: '這裡無法使用商店付款',
  switchedAntomMsg: '你可以改用信用卡或電子錢包付款。',
  serviceUnavailableTitle: '{service} 無法使用',
  serviceUnavailableMsg: '{service} 未能完成操作（{code}），請稍後再試。',
  okBtn: '好',
};
