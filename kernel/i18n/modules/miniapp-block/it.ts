/*
 * Italian texts for the mini app block; check-ins are worded as something "to tick off" before the
 * option.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Da fare: ${item}`,
  checkinPrefix: (option: string) => `Da spuntare: ${option}`,
  mirefoldBadge: 'Automatico',
  autoExecute: 'Esegui',
  autoExecuteA11y: 'Apri ed esegui',
};
