/*
 * Russian texts for the mini app block; the item follows a colon, so it needs no inflection to fit
 * the label.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Дело: ${item}`,
  checkinPrefix: (option: string) => `Отметка: ${option}`,
  mirefoldBadge: 'Автоматически',
  autoExecute: 'Выполнить',
  autoExecuteA11y: 'Открыть и выполнить',
};
