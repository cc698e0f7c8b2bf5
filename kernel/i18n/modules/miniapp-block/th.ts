/*
 * Thai wording for the mini-app block; the two prefix functions return the finished label, not
 * just the prefix.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `สิ่งที่ต้องทำ: ${item}`,
  checkinPrefix: (option: string) => `เช็กอิน: ${option}`,
  mirefoldBadge: 'อัตโนมัติ',
  autoExecute: 'เริ่ม',
  autoExecuteA11y: 'เปิดและเริ่ม',
};
