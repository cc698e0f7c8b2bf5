/*
 * Russian texts for the progress screen of a new app, covering its states, steps, elapsed time and
 * closing actions. It is plain data with no functions, so any substitution happens in the code
 * that reads it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The seconds unit is written twice, in secondsUnit and after {sec} in stopwatchDoneTotal, so a
 * change to one must be repeated in the other.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Ваше новое приложение',
  statusDeveloping: 'Создаётся',
  statusReady: 'Готово',
  statusFailed: 'Не завершено',
  cloudDeploying: 'Ваше приложение создаётся',
  readyPulling: 'Приложение можно открывать',
  failedHint: 'Не удалось завершить это приложение. Попробуйте создать его снова.',
  step1: 'Проектирование',
  step2: 'Написание кода',
  step3: 'Проверка',
  step4: 'Публикация',
  deployDoneTitle: 'Всё готово',
  stopwatchLiveTitle: 'Прошло времени',
  stopwatchDoneTitle: 'Затрачено времени',
  stopwatchDoneTotal: 'Всего {sec} с',
  secondsUnit: 'с',
  deployPendingDesc: 'Почти всё происходит само',
  deployDoneDesc: 'Создано, проверено и на месте',
  launchBtnReady: 'Открыть приложение',
  launchTipReadyPrompt: 'Скоро оно откроется и само',
  launchWaitingHint: 'Этот экран можно закрыть: приложение всё равно будет создано.',
  btnBackHistory: 'Назад',
  btnExplore: 'Интересное',
};
