/*
 * Portuguese texts for the view shown while an app is being made, up to the point where it can be
 * opened or is reported as not finished.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The type derives from the English table, so the compiler checks these keys against it. Once a
 * caller replaces {sec} with 42, stopwatchDoneTotal reads '42 s no total'.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Seu novo app',
  statusDeveloping: 'Em criação',
  statusReady: 'Pronto',
  statusFailed: 'Não concluído',
  cloudDeploying: 'Seu app está sendo criado',
  readyPulling: 'Seu app está pronto para abrir',
  failedHint: 'Não foi possível concluir este app. Tente criá-lo de novo.',
  step1: 'Design',
  step2: 'Código',
  step3: 'Testes',
  step4: 'Publicação',
  deployDoneTitle: 'Tudo pronto',
  stopwatchLiveTitle: 'Tempo até agora',
  stopwatchDoneTitle: 'Tempo gasto',
  stopwatchDoneTotal: '{sec} s no total',
  secondsUnit: 's',
  deployPendingDesc: 'Quase tudo acontece sozinho',
  deployDoneDesc: 'Criado, testado e no lugar',
  launchBtnReady: 'Abrir app',
  launchTipReadyPrompt: 'Ele também abre sozinho em instantes',
  launchWaitingHint: 'Você pode sair desta tela. Seu app continuará sendo criado.',
  btnBackHistory: 'Voltar',
  btnExplore: 'Descobrir',
};
