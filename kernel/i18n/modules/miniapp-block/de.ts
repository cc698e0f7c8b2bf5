/*
 * German texts for the mini app block; the accessibility label also mentions opening, which the
 * short "Ausführen" leaves out.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Aufgabe: ${item}`,
  checkinPrefix: (option: string) => `Check-in: ${option}`,
  mirefoldBadge: 'Automatisch',
  autoExecute: 'Ausführen',
  autoExecuteA11y: 'Öffnen und ausführen',
};
