import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ENGINE_TEXTS } from './en';

export const engine: TextsOf<typeof ENGINE_TEXTS> = {
  removeAttachment: (name: string) => `Retirer ${name}`,
  tryPrefix: 'Par exemple\u00a0: ',
};
