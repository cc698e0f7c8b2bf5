/*
 * Supplies the Portuguese texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'A barra de abas volta à ordem inicial, e a ordem que você escolheu se perde. Nada mais muda.',
  atDefault: 'Já está na ordem inicial',
  rowReading: (position: number, count: number, title: string) =>
    `${title}, posição ${position} de ${count}`,
  // Position is where the tab ends up, as "para" shows, not where it started.
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, para a posição ${position}`,
};
