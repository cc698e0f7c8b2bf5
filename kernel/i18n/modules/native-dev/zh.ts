/*
 * Simplified Chinese texts for the screen that follows an app being made, from its first step to
 * opening it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * Values are plain strings, so {sec} reaches the reader of this table unfilled and has to be
 * replaced there.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: '你的新应用',
  statusDeveloping: '制作中',
  statusReady: '已完成',
  statusFailed: '未完成',
  cloudDeploying: '正在制作你的应用',
  readyPulling: '应用可以打开了',
  failedHint: '这个应用没能做完，请重新制作一次。',
  step1: '设计',
  step2: '编写代码',
  step3: '测试',
  step4: '发布',
  deployDoneTitle: '全部完成',
  stopwatchLiveTitle: '已用时间',
  stopwatchDoneTitle: '总用时',
  stopwatchDoneTotal: '共 {sec} 秒',
  secondsUnit: '秒',
  deployPendingDesc: '大部分步骤会自动完成',
  deployDoneDesc: '已制作并测试完毕',
  launchBtnReady: '打开应用',
  launchTipReadyPrompt: '稍后也会自动打开',
  launchWaitingHint: '你可以离开此页面，应用会继续制作。',
  btnBackHistory: '返回',
  btnExplore: '发现',
};
