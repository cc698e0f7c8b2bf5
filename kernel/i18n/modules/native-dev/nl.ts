/*
 * Dutch texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * "Hij", "hem" and "zijn" refer back to "app", so a different noun could change those sentences.
 * With 42 for {sec}, the total reads 42 s in totaal.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Je nieuwe app',
  statusDeveloping: 'Wordt gemaakt',
  statusReady: 'Klaar',
  statusFailed: 'Niet afgemaakt',
  cloudDeploying: 'Je app wordt gebouwd',
  readyPulling: 'Je app kan worden geopend',
  failedHint: 'Deze app kon niet worden afgemaakt. Probeer hem opnieuw te maken.',
  step1: 'Ontwerpen',
  step2: 'Code schrijven',
  step3: 'Testen',
  step4: 'Publiceren',
  deployDoneTitle: 'Alles klaar',
  stopwatchLiveTitle: 'Tijd tot nu toe',
  stopwatchDoneTitle: 'Benodigde tijd',
  stopwatchDoneTotal: '{sec} s in totaal',
  secondsUnit: 's',
  deployPendingDesc: 'Het meeste gaat vanzelf',
  deployDoneDesc: 'Gebouwd, getest en op zijn plek',
  launchBtnReady: 'App openen',
  launchTipReadyPrompt: 'Hij opent zo ook vanzelf',
  launchWaitingHint: 'Je kunt dit scherm verlaten. Je app wordt gewoon gemaakt.',
  btnBackHistory: 'Terug',
  btnExplore: 'Ontdek',
};
