/*
 * Supplies the Swedish texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Flikarna får sin vanliga ordning igen och din egen ordning försvinner. Inget annat ändras.',
  atDefault: 'Flikarna har sin vanliga ordning',
  rowReading: (position: number, count: number, title: string) =>
    `${title}, plats ${position} av ${count}`,
  // Takes action, title, position in spoken order, unlike rowReading, which takes its title last.
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, till plats ${position}`,
};
