import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `À faire : ${item}`,
  checkinPrefix: (option: string) => `Pointage : ${option}`,
  mirefoldBadge: 'Automatique',
  autoExecute: 'Lancer',
  autoExecuteA11y: 'Ouvrir et lancer',
};
