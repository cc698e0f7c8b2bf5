/*
 * English source texts for the mini app block, whose type the translations are checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const MINIAPP_BLOCK_TEXTS = defineTexts('miniappBlock', {
  todoPrefix: (item: string) => `To-do: ${item}`,
  checkinPrefix: (option: string) => `Check in: ${option}`,
  mirefoldBadge: 'Automatic',
  autoExecute: 'Run',
  autoExecuteA11y: 'Open and run',
});
