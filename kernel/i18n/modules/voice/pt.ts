/*
 * Gives the Portuguese settings label for voice, typed from English.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { VOICE_TEXTS } from './en';

export const voice: TextsOf<typeof VOICE_TEXTS> = {
  openSettings: 'Configurações',
};
