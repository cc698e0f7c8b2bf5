/*
 * Supplies the Traditional Chinese tab-order texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm: '分頁列會恢復最初的順序，你調整過的排列不會保留。其他設定不變。',
  atDefault: '已是預設順序',
  // Position is read before the total, and full-width commas separate the parts without extra
  // spaces.
  rowReading: (position: number, count: number, title: string) =>
    `${title}，第 ${position} 個，共 ${count} 個`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}，${title}，到第 ${position} 個`,
};
