/*
 * Russian texts for order numbers, their copy prompts and payment results. Counted messages are
 * phrased as a label followed by a number, which spares the table the several noun forms Russian
 * needs after numerals.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Заказ ${reference}`,
  withRefCopied: (text, reference) => `${text} · Заказ ${reference} (скопировано)`,
  lastOrder: 'Последний заказ',
  lastOrderAt: (when) => `${when} · нажмите, чтобы скопировать номер заказа`,
  // Without a time the hint follows the name directly; lastOrderAt always prints its argument, so
  // it suits only calls that have one.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · нажмите, чтобы скопировать номер заказа`
      : `${name} · нажмите, чтобы скопировать номер заказа`,
  lastOrderHint:
    'Нажмите, чтобы скопировать номер заказа, и укажите его, если будут вопросы о покупке',
  lastOrderCopied: 'Номер заказа скопирован',
  lastOrderCopy: 'Копировать',
  // Because the count comes after the colon, 1, 2 and 5 all work with the same noun form. Moving
  // the number before the noun would require plural rules.
  historyCount: (count) => `Номеров заказов на этом устройстве: ${count}`,
  historyHint: 'Нажмите на строку, чтобы скопировать номер заказа',
  orderRefLine: (reference, when) => (when ? `Заказ ${reference} · ${when}` : `Заказ ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Копировать все номера заказов',
  historyTaken: (count) => `Скопировано номеров заказов: ${count}`,
  historyTakeFailed: 'Не удалось скопировать. Нажмите на строку, чтобы скопировать её номер',
  landedCredits: (amount, unit) => `Начислено: ${amount} ${unit}`,
  landedTier: (tier) => `${tier} уже действует`,
  paidNotYours: 'Оплата прошла. Покупка относится к аккаунту, в который вы входили раньше',
  paidAsGuest: 'Вы оплатили до входа. Выйдите из аккаунта, чтобы воспользоваться',
  paidElsewhere: 'Оплата прошла. Покупка относится к аккаунту, с которого сделан заказ',
};
