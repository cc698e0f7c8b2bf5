/*
 * Norwegian texts for the screen that follows an app while it is built: status labels, four step
 * names, a stopwatch and the buttons to open the app or leave. Both imports are type-only, so
 * loading this table doesn't load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * {sec} sits in an ordinary quoted string, so nothing here fills it; keep the token exactly as
 * written.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Den nye appen din',
  statusDeveloping: 'Blir laget',
  statusReady: 'Klar',
  statusFailed: 'Ikke ferdig',
  cloudDeploying: 'Appen din blir bygget',
  readyPulling: 'Appen din er klar til å åpnes',
  failedHint: 'Denne appen kunne ikke gjøres ferdig. Prøv å lage den på nytt.',
  step1: 'Utforming',
  step2: 'Koding',
  step3: 'Testing',
  step4: 'Publisering',
  deployDoneTitle: 'Alt er klart',
  stopwatchLiveTitle: 'Tid så langt',
  stopwatchDoneTitle: 'Tid brukt',
  stopwatchDoneTotal: '{sec} s totalt',
  secondsUnit: 's',
  deployPendingDesc: 'Det meste skjer av seg selv',
  deployDoneDesc: 'Bygget, testet og på plass',
  launchBtnReady: 'Åpne appen',
  launchTipReadyPrompt: 'Den åpnes også av seg selv om et øyeblikk',
  launchWaitingHint: 'Du kan forlate denne skjermen. Appen blir laget likevel.',
  btnBackHistory: 'Tilbake',
  btnExplore: 'Utforsk',
};
