/*
 * Supplies the Japanese tab-order texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm: 'タブバーが最初の並び順に戻り、今の並び順は残りません。ほかの設定は変わりません。',
  atDefault: '初期の並び順です',
  // The total precedes the position: 2 and 5 give "5個中2番目", the second of five.
  rowReading: (position: number, count: number, title: string) =>
    `${title}、${count}個中${position}番目`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}、${title}、${position}番目へ`,
};
