/*
 * Supplies the Norwegian texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Fanene får standardrekkefølge igjen, og din egen rekkefølge går tapt. Ingenting annet endres.',
  atDefault: 'Fanene har standardrekkefølge',
  // (2, 5, 'Chat') gives "Chat, plass 2 av 5"; the title is passed last but read first.
  rowReading: (position: number, count: number, title: string) =>
    `${title}, plass ${position} av ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, til plass ${position}`,
};
