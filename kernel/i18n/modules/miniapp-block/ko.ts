/*
 * Korean texts for the mini app block; the accessibility label says "open and run", the short one
 * only "run".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `할 일: ${item}`,
  checkinPrefix: (option: string) => `체크인: ${option}`,
  mirefoldBadge: '자동',
  autoExecute: '실행',
  autoExecuteA11y: '열고 실행',
};
