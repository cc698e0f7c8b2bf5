/*
 * Spanish texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * "Lista", "Creada" and "probada" are feminine to agree with "app". With 42 for {sec}, the total
 * reads 42 s en total.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Tu nueva app',
  statusDeveloping: 'En creación',
  statusReady: 'Lista',
  statusFailed: 'Sin terminar',
  cloudDeploying: 'Estamos creando tu app',
  readyPulling: 'Tu app está lista para abrirse',
  failedHint: 'No se pudo terminar esta app. Intenta crearla de nuevo.',
  step1: 'Diseño',
  step2: 'Código',
  step3: 'Pruebas',
  step4: 'Publicación',
  deployDoneTitle: 'Todo listo',
  stopwatchLiveTitle: 'Tiempo hasta ahora',
  stopwatchDoneTitle: 'Tiempo empleado',
  stopwatchDoneTotal: '{sec} s en total',
  secondsUnit: 's',
  deployPendingDesc: 'Casi todo se hace solo',
  deployDoneDesc: 'Creada, probada y en su sitio',
  launchBtnReady: 'Abrir app',
  launchTipReadyPrompt: 'También se abrirá sola en un momento',
  launchWaitingHint: 'Puedes salir de esta pantalla. Tu app se seguirá creando.',
  btnBackHistory: 'Atrás',
  btnExplore: 'Descubrir',
};
