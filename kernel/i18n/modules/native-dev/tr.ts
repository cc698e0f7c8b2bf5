/*
 * Turkish texts for the screen that shows how far a new app has come and how long it has taken,
 * addressing the user informally throughout.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The word for the total comes before the number here, so 42 in place of {sec} gives 'Toplam 42
 * sn'. Only the token's position differs by language, not its spelling.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Yeni uygulaman',
  statusDeveloping: 'Yapılıyor',
  statusReady: 'Hazır',
  statusFailed: 'Tamamlanmadı',
  cloudDeploying: 'Uygulaman hazırlanıyor',
  readyPulling: 'Uygulaman açılmaya hazır',
  failedHint: 'Bu uygulama tamamlanamadı. Yeniden oluşturmayı dene.',
  step1: 'Tasarım',
  step2: 'Kodlama',
  step3: 'Test',
  step4: 'Yayınlama',
  deployDoneTitle: 'Hepsi tamam',
  stopwatchLiveTitle: 'Geçen süre',
  stopwatchDoneTitle: 'Toplam süre',
  stopwatchDoneTotal: 'Toplam {sec} sn',
  secondsUnit: 'sn',
  deployPendingDesc: 'Çoğu kendiliğinden olur',
  deployDoneDesc: 'Yapıldı, test edildi ve yerinde',
  launchBtnReady: 'Uygulamayı aç',
  launchTipReadyPrompt: 'Birazdan kendiliğinden de açılır',
  launchWaitingHint: 'Bu ekrandan çıkabilirsin. Uygulaman yine de yapılır.',
  btnBackHistory: 'Geri',
  btnExplore: 'Keşfet',
};
