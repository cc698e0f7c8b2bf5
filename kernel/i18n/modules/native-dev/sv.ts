/*
 * Swedish texts for the screen where a user waits for a new app, including the hint that leaving
 * the screen doesn't stop the work.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The token {sec} is literal text, not a template expression. Translating or renaming it would
 * leave the seconds unfilled, while its place in the sentence may move.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Din nya app',
  statusDeveloping: 'Skapas',
  statusReady: 'Klar',
  statusFailed: 'Inte färdig',
  cloudDeploying: 'Din app byggs',
  readyPulling: 'Din app är redo att öppnas',
  failedHint: 'Appen kunde inte göras klar. Försök att skapa den igen.',
  step1: 'Design',
  step2: 'Kodning',
  step3: 'Testning',
  step4: 'Publicering',
  deployDoneTitle: 'Allt klart',
  stopwatchLiveTitle: 'Tid hittills',
  stopwatchDoneTitle: 'Tidsåtgång',
  stopwatchDoneTotal: '{sec} s totalt',
  secondsUnit: 's',
  deployPendingDesc: 'Det mesta sker av sig självt',
  deployDoneDesc: 'Byggd, testad och på plats',
  launchBtnReady: 'Öppna appen',
  launchTipReadyPrompt: 'Den öppnas också av sig själv om en liten stund',
  launchWaitingHint: 'Du kan lämna den här skärmen. Appen skapas ändå.',
  btnBackHistory: 'Tillbaka',
  btnExplore: 'Upptäck',
};
