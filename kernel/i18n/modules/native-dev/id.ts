/*
 * Indonesian texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The abbreviation "dtk" appears in both the total and the separate unit, so keep them alike. With
 * 42 for {sec}, the total reads Total 42 dtk.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Aplikasi barumu',
  statusDeveloping: 'Sedang dibuat',
  statusReady: 'Siap',
  statusFailed: 'Belum selesai',
  cloudDeploying: 'Aplikasimu sedang dibuat',
  readyPulling: 'Aplikasimu siap dibuka',
  failedHint: 'Aplikasi ini tidak dapat diselesaikan. Coba buat lagi.',
  step1: 'Merancang',
  step2: 'Menulis kode',
  step3: 'Menguji',
  step4: 'Memublikasikan',
  deployDoneTitle: 'Semua selesai',
  stopwatchLiveTitle: 'Waktu sejauh ini',
  stopwatchDoneTitle: 'Waktu yang dipakai',
  stopwatchDoneTotal: 'Total {sec} dtk',
  secondsUnit: 'dtk',
  deployPendingDesc: 'Sebagian besar berjalan sendiri',
  deployDoneDesc: 'Sudah dibuat, diuji, dan siap dipakai',
  launchBtnReady: 'Buka aplikasi',
  launchTipReadyPrompt: 'Sebentar lagi juga terbuka sendiri',
  launchWaitingHint: 'Kamu boleh meninggalkan layar ini. Aplikasimu tetap dibuat.',
  btnBackHistory: 'Kembali',
  btnExplore: 'Jelajahi',
};
