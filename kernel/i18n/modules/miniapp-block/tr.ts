/*
 * Turkish wording for the mini-app block; an empty item still leaves "Yapılacak: ", colon and
 * trailing space included.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `Yapılacak: ${item}`,
  checkinPrefix: (option: string) => `Check-in: ${option}`,
  mirefoldBadge: 'Otomatik',
  autoExecute: 'Çalıştır',
  autoExecuteA11y: 'Aç ve çalıştır',
};
