/*
 * Supplies the German texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Die Tabs stehen dann wieder in der ursprünglichen Reihenfolge, deine eigene geht verloren. Sonst ändert sich nichts.',
  atDefault: 'Ursprüngliche Reihenfolge',
  // The title comes last in the arguments but first in the text: (2, 5, 'Chat') gives "Chat, Platz
  // 2 von 5".
  rowReading: (position: number, count: number, title: string) =>
    `${title}, Platz ${position} von ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, auf Platz ${position}`,
};
