/*
 * Indonesian texts for the mini app block; an item or option is appended unchanged after its label
 * and colon.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Tugas: ${item}`,
  checkinPrefix: (option: string) => `Check-in: ${option}`,
  mirefoldBadge: 'Otomatis',
  autoExecute: 'Jalankan',
  autoExecuteA11y: 'Buka dan jalankan',
};
