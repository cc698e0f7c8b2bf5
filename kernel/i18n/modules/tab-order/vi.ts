/*
 * Supplies the Vietnamese texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Thanh tab trở về thứ tự ban đầu và thứ tự bạn đã sắp xếp sẽ mất. Những thứ khác không thay đổi.',
  atDefault: 'Đang theo thứ tự ban đầu',
  // (2, 5, 'Chat') gives "Chat, vị trí 2 trên 5", with both numbers printed unchanged.
  rowReading: (position: number, count: number, title: string) =>
    `${title}, vị trí ${position} trên ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, đến vị trí ${position}`,
};
