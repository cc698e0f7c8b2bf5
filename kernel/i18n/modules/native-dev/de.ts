/*
 * German texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * "Sie" and "ihrem" refer to the feminine "App", so a different noun would change those sentences
 * too. With 42 for {sec}, the total reads 42 s insgesamt.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Deine neue App',
  statusDeveloping: 'Wird erstellt',
  statusReady: 'Fertig',
  statusFailed: 'Nicht fertig',
  cloudDeploying: 'Deine App wird gebaut',
  readyPulling: 'Deine App ist bereit',
  failedHint: 'Diese App konnte nicht fertiggestellt werden. Versuche es noch einmal.',
  step1: 'Entwerfen',
  step2: 'Programmieren',
  step3: 'Testen',
  step4: 'Veröffentlichen',
  deployDoneTitle: 'Alles fertig',
  stopwatchLiveTitle: 'Zeit bisher',
  stopwatchDoneTitle: 'Benötigte Zeit',
  stopwatchDoneTotal: '{sec} s insgesamt',
  secondsUnit: 's',
  deployPendingDesc: 'Das meiste geschieht von selbst',
  deployDoneDesc: 'Gebaut, getestet und an ihrem Platz',
  launchBtnReady: 'App öffnen',
  launchTipReadyPrompt: 'Sie öffnet sich gleich auch von selbst',
  launchWaitingHint: 'Du kannst diese Seite verlassen. Deine App wird trotzdem erstellt.',
  btnBackHistory: 'Zurück',
  btnExplore: 'Entdecken',
};
