/*
 * Supplies the Spanish texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'La barra de pestañas vuelve a su orden inicial y se pierde el que habías elegido. No cambia nada más.',
  atDefault: 'Ya está en el orden inicial',
  rowReading: (position: number, count: number, title: string) =>
    `${title}, posición ${position} de ${count}`,
  // Title is the second argument here but the third in rowReading, so the two calls are not
  // interchangeable.
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, a la posición ${position}`,
};
