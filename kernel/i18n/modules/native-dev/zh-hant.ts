/*
 * Traditional Chinese texts for the screen that follows an app being made, kept apart from the
 * Simplified table because the wording differs as well as the script.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * {sec} must survive editing unchanged; with 42 filled in, the total reads '共 42 秒'.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: '你的新應用程式',
  statusDeveloping: '製作中',
  statusReady: '已完成',
  statusFailed: '未完成',
  cloudDeploying: '正在製作你的應用程式',
  readyPulling: '應用程式可以開啟了',
  failedHint: '這個應用程式沒能做完，請重新製作一次。',
  step1: '設計',
  step2: '撰寫程式碼',
  step3: '測試',
  step4: '發布',
  deployDoneTitle: '全部完成',
  stopwatchLiveTitle: '已用時間',
  stopwatchDoneTitle: '總用時',
  stopwatchDoneTotal: '共 {sec} 秒',
  secondsUnit: '秒',
  deployPendingDesc: '大部分步驟會自動完成',
  deployDoneDesc: '已製作並測試完畢',
  launchBtnReady: '開啟應用程式',
  launchTipReadyPrompt: '稍後也會自動開啟',
  launchWaitingHint: '你可以離開此畫面，應用程式會繼續製作。',
  btnBackHistory: '返回',
  btnExplore: '探索',
};
