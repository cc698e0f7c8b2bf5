/*
 * Portuguese labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * "App" is masculine here, so the result reads "recarregado"; a new noun would change the ending.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Perguntar ao assistente',
  reloadApp: 'Recarregar app',
  appReloaded: 'App recarregado',
  copyTestUrl: 'Copiar endereço de teste',
  testUrlPrefix: 'Endereço de teste:',
  testUrlCopied: 'Endereço copiado',
  failedToCopy: 'Não foi possível copiar',
};
