/*
 * Traditional Chinese wording for the mini-app block; the full-width colon carries its own
 * spacing, so no space follows it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `待辦：${item}`,
  checkinPrefix: (option: string) => `打卡：${option}`,
  mirefoldBadge: '自動',
  autoExecute: '執行',
  autoExecuteA11y: '開啟並執行',
};
