/*
 * Italian texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * "Pronta", "Creata" and "da sola" are feminine to agree with "app". With 42 for {sec}, the total
 * reads 42 s in tutto.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'La tua nuova app',
  statusDeveloping: 'In creazione',
  statusReady: 'Pronta',
  statusFailed: 'Non completata',
  cloudDeploying: 'Stiamo creando la tua app',
  readyPulling: 'La tua app è pronta',
  failedHint: 'Non è stato possibile completare questa app. Prova a crearla di nuovo.',
  step1: 'Progettazione',
  step2: 'Codice',
  step3: 'Test',
  step4: 'Pubblicazione',
  deployDoneTitle: 'Tutto pronto',
  stopwatchLiveTitle: 'Tempo trascorso',
  stopwatchDoneTitle: 'Tempo impiegato',
  stopwatchDoneTotal: '{sec} s in tutto',
  secondsUnit: 's',
  deployPendingDesc: 'Quasi tutto avviene da solo',
  deployDoneDesc: 'Creata, provata e al suo posto',
  launchBtnReady: 'Apri app',
  launchTipReadyPrompt: 'Tra un attimo si apre anche da sola',
  launchWaitingHint: 'Puoi uscire da questa schermata. La tua app verrà creata comunque.',
  btnBackHistory: 'Indietro',
  btnExplore: 'Scopri',
};
