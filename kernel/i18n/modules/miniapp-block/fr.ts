import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MINIAPP_BLOCK_TEXTS } from './en';

export const miniappBlock: TextsOf<typeof MINIAPP_BLOCK_TEXTS> = {
  todoPrefix: (item: string) => `À faire\u00a0: ${item}`,
  checkinPrefix: (option: string) => `À cocher\u00a0: ${option}`,
  mirefoldBadge: 'Automatique',
  autoExecute: 'Lancer',
  autoExecuteA11y: 'Ouvrir et lancer',
};
