/*
 * Swedish texts for the mini app block; the accessibility label spells out "open and run" where
 * the short one says "Kör".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Att göra: ${item}`,
  checkinPrefix: (option: string) => `Incheckning: ${option}`,
  mirefoldBadge: 'Automatiskt',
  autoExecute: 'Kör',
  autoExecuteA11y: 'Öppna och kör',
};
