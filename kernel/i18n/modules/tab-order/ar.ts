/*
 * Supplies the Arabic texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'يعود شريط التبويبات إلى ترتيبه الأصلي، ولا يُحفظ الترتيب الذي اخترته. لا يتغير شيء آخر.',
  atDefault: 'هذا هو الترتيب الأصلي',
  // With (2, 5, title) this gives the title, then position 2 of 5, joined by the Arabic comma.
  rowReading: (position: number, count: number, title: string) =>
    `${title}، الموضع ${position} من ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}، ${title}، إلى الموضع ${position}`,
};
