/*
 * Hindi texts for the mini app block; the accessibility label adds "open" to the short text for
 * running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `काम: ${item}`,
  checkinPrefix: (option: string) => `चेक-इन: ${option}`,
  mirefoldBadge: 'ऑटोमैटिक',
  autoExecute: 'चलाएँ',
  autoExecuteA11y: 'खोलें और चलाएँ',
};
