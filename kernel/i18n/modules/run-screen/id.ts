/*
 * Indonesian labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Active "Salin" asks for the copy; passive "disalin" reports it done.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Tanya asisten',
  reloadApp: 'Muat ulang aplikasi',
  appReloaded: 'Aplikasi dimuat ulang',
  copyTestUrl: 'Salin alamat uji',
  testUrlPrefix: 'Alamat uji:',
  testUrlCopied: 'Alamat disalin',
  failedToCopy: 'Tidak dapat menyalin',
};
