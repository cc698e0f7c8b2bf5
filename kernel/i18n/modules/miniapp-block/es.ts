/*
 * Spanish texts for the mini app block; check-ins are worded as "mark", with the option inserted
 * unchanged.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Tarea: ${item}`,
  checkinPrefix: (option: string) => `Marcar: ${option}`,
  mirefoldBadge: 'Automático',
  autoExecute: 'Ejecutar',
  autoExecuteA11y: 'Abrir y ejecutar',
};
