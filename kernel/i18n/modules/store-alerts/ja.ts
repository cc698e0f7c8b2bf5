/*
 * Japanese alert texts for store purchase problems, in polite form, each title paired with a
 * message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * Particles follow {service} directly with no space, and full-width parentheses enclose {code}.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: '購入済みです',
  alreadyOwnedMsg: 'ストアですでに購入されています。購入を復元すると、ここで使えます。',
  skuNotFoundTitle: '利用できません',
  skuNotFoundMsg: 'この商品は現在ストアで提供されていません。しばらくしてからお試しください。',
  switchedAntomTitle: 'ここではストア決済を使えません',
  switchedAntomMsg: '代わりにカードやウォレットでお支払いいただけます。',
  serviceUnavailableTitle: '{service}を利用できません',
  serviceUnavailableMsg:
    '{service}で処理を完了できませんでした（{code}）。しばらくしてからお試しください。',
  okBtn: 'OK',
};
