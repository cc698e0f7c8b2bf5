/*
 * Supplies the Russian texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Вкладки вернутся к обычному порядку, а ваш порядок не сохранится. Остальное не изменится.',
  atDefault: 'Вкладки в обычном порядке',
  // "Место N из M" keeps the same word forms for any numbers, so no plural handling is needed.
  rowReading: (position: number, count: number, title: string) =>
    `${title}, место ${position} из ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, на место ${position}`,
};
