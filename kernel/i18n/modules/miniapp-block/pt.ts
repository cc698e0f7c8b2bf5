/*
 * Portuguese texts for the mini app block; the accessibility label also says "open", unlike the
 * short text for running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Tarefa: ${item}`,
  checkinPrefix: (option: string) => `Check-in: ${option}`,
  mirefoldBadge: 'Automático',
  autoExecute: 'Executar',
  autoExecuteA11y: 'Abrir e executar',
};
