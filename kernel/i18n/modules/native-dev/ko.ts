/*
 * Korean texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The seconds unit attaches directly to the number, so 42 gives 총 42초.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: '새로운 앱',
  statusDeveloping: '만드는 중',
  statusReady: '완성',
  statusFailed: '완성되지 않음',
  cloudDeploying: '앱을 만들고 있어요',
  readyPulling: '이제 앱을 열 수 있어요',
  failedHint: '이 앱을 완성하지 못했어요. 다시 만들어 보세요.',
  step1: '설계',
  step2: '코드 작성',
  step3: '테스트',
  step4: '게시',
  deployDoneTitle: '모두 끝났어요',
  stopwatchLiveTitle: '지금까지 걸린 시간',
  stopwatchDoneTitle: '걸린 시간',
  stopwatchDoneTotal: '총 {sec}초',
  secondsUnit: '초',
  deployPendingDesc: '대부분 자동으로 진행돼요',
  deployDoneDesc: '만들기와 테스트를 마쳤어요',
  launchBtnReady: '앱 열기',
  launchTipReadyPrompt: '잠시 후 자동으로도 열려요',
  launchWaitingHint: '이 화면을 나가도 앱은 계속 만들어져요.',
  btnBackHistory: '뒤로',
  btnExplore: '둘러보기',
};
