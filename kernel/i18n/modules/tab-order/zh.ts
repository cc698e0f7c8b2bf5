/*
 * Supplies the Simplified Chinese tab-order texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm: '标签栏将恢复最初的顺序，你调整过的排列不会保留。其他设置不变。',
  atDefault: '已是默认顺序',
  // 2 and 5 read as "第 2 个，共 5 个", the second, five in total.
  rowReading: (position: number, count: number, title: string) =>
    `${title}，第 ${position} 个，共 ${count} 个`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}，${title}，到第 ${position} 个`,
};
