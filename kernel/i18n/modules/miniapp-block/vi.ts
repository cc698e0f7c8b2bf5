/*
 * Vietnamese wording for the mini-app block; callers pass the bare item or option, since each
 * label adds its own lead-in.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Việc cần làm: ${item}`,
  checkinPrefix: (option: string) => `Điểm danh: ${option}`,
  mirefoldBadge: 'Tự động',
  autoExecute: 'Chạy',
  autoExecuteA11y: 'Mở và chạy',
};
