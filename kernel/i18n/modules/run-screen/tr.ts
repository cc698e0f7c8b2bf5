/*
 * Turkish labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Labels use the informal imperative, as in "sor" and "yükle"; results are passive.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Asistana sor',
  reloadApp: 'Uygulamayı yeniden yükle',
  appReloaded: 'Uygulama yeniden yüklendi',
  copyTestUrl: 'Test adresini kopyala',
  testUrlPrefix: 'Test adresi:',
  testUrlCopied: 'Adres kopyalandı',
  failedToCopy: 'Kopyalanamadı',
};
