/*
 * Japanese texts for viewing an app's versions and asking for changes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * launchingToast separates {ver} and {id} with a full-width colon, while evolveInstructionPrompt
 * uses a plain colon and a space before the user's own words.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'アプリを選び、バージョンを見て、変えたいところを伝えてください。',
  idLabel: 'アプリ ID',
  versionLabel: 'バージョン',
  openVersion: 'このバージョンを開く',
  promptLabel: 'どこを変えますか？',
  promptPlaceholder: '週のまとめと、大きめのボタン',
  evolveAction: '改良を頼む',
  invalidIdToast: '先にアプリを選ぶか、アプリ ID を入力してください',
  latestLabel: '最新',
  launchingToast: '{ver} を開いています：{id}',
  appTitleVer: 'プレビュー {ver}',
  copiedToast: '{ver} のリンクをコピーしました',
  copyFailedToast: 'リンクをコピーできませんでした',
  evolveInstructionPrompt: 'アプリ {id} を改善してください: {prompt}',
  evolvePromptLoadedToast: 'リクエストを送信できます',
  emptyPromptToast: '先に変えたいところを書いてください',
};
