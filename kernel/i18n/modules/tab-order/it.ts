/*
 * Supplies the Italian texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'La barra delle schede torna all’ordine iniziale e quello scelto da te va perso. Non cambia altro.',
  atDefault: 'È già l’ordine iniziale',
  // No index is adjusted here: a first row passed as 0 would read "posizione 0".
  rowReading: (position: number, count: number, title: string) =>
    `${title}, posizione ${position} di ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, alla posizione ${position}`,
};
