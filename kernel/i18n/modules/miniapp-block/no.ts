/*
 * Norwegian texts for the mini app block; the item or option follows its label unchanged, after a
 * colon.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Å gjøre: ${item}`,
  checkinPrefix: (option: string) => `Innsjekking: ${option}`,
  mirefoldBadge: 'Automatisk',
  autoExecute: 'Kjør',
  autoExecuteA11y: 'Åpne og kjør',
};
