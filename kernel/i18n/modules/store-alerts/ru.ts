/*
 * Russian titles and messages for store purchase problems, written with the formal "вы".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * {service} is the grammatical subject in both of its strings, so a name can stand there
 * undeclined; the verb and adjective agree with a masculine noun.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Уже ваше',
  alreadyOwnedMsg: 'Вы уже купили это в магазине. Восстановите покупки, чтобы пользоваться здесь.',
  skuNotFoundTitle: 'Недоступно',
  skuNotFoundMsg: 'Сейчас магазин это не предлагает. Попробуйте позже.',
  switchedAntomTitle: 'Оплата через магазин здесь недоступна',
  switchedAntomMsg: 'Можно оплатить картой или через кошелёк.',
  serviceUnavailableTitle: '{service} недоступен',
  serviceUnavailableMsg: '{service} не смог завершить операцию ({code}). Попробуйте позже.',
  okBtn: 'ОК',
};
