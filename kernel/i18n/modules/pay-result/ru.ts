/*
 * Holds the Russian texts for the result of a Stripe payment.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Оплата через Stripe',
  checking: 'Проверяем оплату…',
  paid: 'Оплата подтверждена',
  // The impersonal 'Оплачено' stays the same whatever amount or currency follows.
  paidSum: (sum: string) => `Оплачено: ${sum}`,
  paidBody: 'Кредиты и подписка уже доступны. Спасибо!',
  cancelled: 'Оплата отменена',
  cancelledBody: 'Деньги не списаны. Выбрать тариф можно в любой момент.',
};
