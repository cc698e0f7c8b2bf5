/*
 * Japanese texts for the mini app block; the full-width colon brings its own spacing, so no space
 * follows.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `ToDo：${item}`,
  checkinPrefix: (option: string) => `チェックイン：${option}`,
  mirefoldBadge: '自動',
  autoExecute: '実行',
  autoExecuteA11y: '開いて実行',
};
