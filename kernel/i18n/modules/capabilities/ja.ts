/*
 * Japanese texts for quick actions and device features, with results reported in polite past form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * describeImage ends in a full stop because it is a complete request to analyse a picture; the
 * short notices leave theirs off. Both note messages name the cloud, so they speak about the
 * upload.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: '今日はもう記録済みです',
  habitCheckinSuccess: '記録しました',
  focusSuccess: '集中時間を記録しました',
  taskSuccess: 'タスクを完了しました',
  noteFailed: 'メモをクラウドに保存できませんでした',
  noteSynced: 'メモをクラウドに保存しました',
  confirm: 'OK',
  cancel: 'キャンセル',
  pleaseSelect: '選択してください',
  biometricPrompt: '本人確認をしてください',
  biometricFallback: '画面ロックを使う',
  signInRequired: '続けるにはログインしてください',
  actionSubmitFailed: '送信できませんでした。もう一度お試しください',
  serverFormatError: 'サーバーで問題が発生しました。しばらくしてからお試しください',
  networkNotConnected: 'オフラインです。接続を確認してください',
  noteTitle: 'クイックメモ',
  describeImage: 'この画像の重要な情報、被写体、シーンを詳しく分析して説明してください。',
  alarms: 'リマインダー',
  silentAlarms: 'サイレントリマインダー',
  saveImage: '画像を保存',
};
