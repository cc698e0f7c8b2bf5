/*
 * Spanish labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Participles agree with their noun, so "App recargada" and "Dirección copiada" are feminine.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Preguntar al asistente',
  reloadApp: 'Recargar app',
  appReloaded: 'App recargada',
  copyTestUrl: 'Copiar dirección de prueba',
  testUrlPrefix: 'Dirección de prueba:',
  testUrlCopied: 'Dirección copiada',
  failedToCopy: 'No se pudo copiar',
};
