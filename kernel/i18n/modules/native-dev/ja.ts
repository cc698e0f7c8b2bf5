/*
 * Japanese texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The {sec} token touches its neighbours, so 42 gives 合計42秒 without spaces.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: '新しいアプリ',
  statusDeveloping: '作成中',
  statusReady: '完成',
  statusFailed: '未完成',
  cloudDeploying: 'アプリを作成しています',
  readyPulling: 'アプリを開けます',
  failedHint: 'このアプリは完成できませんでした。もう一度作成してみてください。',
  step1: '設計',
  step2: 'コード作成',
  step3: 'テスト',
  step4: '公開',
  deployDoneTitle: 'すべて完了',
  stopwatchLiveTitle: '経過時間',
  stopwatchDoneTitle: 'かかった時間',
  stopwatchDoneTotal: '合計{sec}秒',
  secondsUnit: '秒',
  deployPendingDesc: 'ほとんどは自動で進みます',
  deployDoneDesc: '作成とテストが終わりました',
  launchBtnReady: 'アプリを開く',
  launchTipReadyPrompt: 'まもなく自動でも開きます',
  launchWaitingHint: 'この画面を離れても、アプリの作成は続きます。',
  btnBackHistory: '戻る',
  btnExplore: '見つける',
};
