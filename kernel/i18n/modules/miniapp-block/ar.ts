/*
 * Arabic texts for the mini app block; the label stands first in the string, followed by the item
 * or option.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `مهمة: ${item}`,
  checkinPrefix: (option: string) => `تسجيل: ${option}`,
  mirefoldBadge: 'تلقائي',
  autoExecute: 'تشغيل',
  autoExecuteA11y: 'فتح وتشغيل',
};
