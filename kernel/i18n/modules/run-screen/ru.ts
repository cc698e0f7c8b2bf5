/*
 * Russian labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Results agree in gender: neuter "приложение перезагружено", masculine "адрес скопирован".
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Спросить ассистента',
  reloadApp: 'Перезагрузить приложение',
  appReloaded: 'Приложение перезагружено',
  copyTestUrl: 'Скопировать тестовый адрес',
  testUrlPrefix: 'Тестовый адрес:',
  testUrlCopied: 'Адрес скопирован',
  failedToCopy: 'Не удалось скопировать',
};
