/*
 * French texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * "Prête", "Inachevée" and "Créée" are feminine to agree with "app". The curly apostrophes can
 * stand in single-quoted strings, where a straight one would need an escape.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Votre nouvelle app',
  statusDeveloping: 'En création',
  statusReady: 'Prête',
  statusFailed: 'Inachevée',
  cloudDeploying: 'Votre app est en cours de création',
  readyPulling: 'Votre app est prête à s’ouvrir',
  failedHint: 'Cette app n’a pas pu être terminée. Essayez de la recréer.',
  step1: 'Conception',
  step2: 'Code',
  step3: 'Tests',
  step4: 'Publication',
  deployDoneTitle: 'Tout est prêt',
  stopwatchLiveTitle: 'Temps écoulé',
  stopwatchDoneTitle: 'Durée totale',
  stopwatchDoneTotal: '{sec} s au total',
  secondsUnit: 's',
  deployPendingDesc: 'Presque tout se fait tout seul',
  deployDoneDesc: 'Créée, testée et en place',
  launchBtnReady: 'Ouvrir l’app',
  launchTipReadyPrompt: 'Elle s’ouvre aussi toute seule dans un instant',
  launchWaitingHint: 'Vous pouvez quitter cet écran. La création de votre app continue.',
  btnBackHistory: 'Retour',
  btnExplore: 'Découvrir',
};
