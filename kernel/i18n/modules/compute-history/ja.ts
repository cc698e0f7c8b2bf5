/*
 * Japanese text for the credit history, including its filter, relative times and clearing prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Counters attach directly to the number, so a count of 5 gives '5分前'. The brackets 「」 mark where
 * an inserted {name} starts and ends.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'クレジットの明細',
  allApps: 'すべてのアプリ',
  filter: 'アプリを絞り込む',
  defaultApp: 'アプリ',
  appRefine: 'アプリの改良',
  payPerUse: '都度払い',
  credits: 'クレジット',
  credit: 'クレジット',
  promptPrefix: '質問：',
  justNow: 'たった今',
  minutesAgo: '{count}分前',
  hoursAgo: '{count}時間前',
  expired: '期限切れ',
  validUntil: '{date}まで（{days}日間）',
  spent: '使用クレジット',
  refines: 'アプリの改良',
  apps: 'アプリ',
  emptyTitle: 'まだ使用履歴はありません',
  emptyBody: 'クレジットを使ったものがここに並びます。',
  clear: '消去',
  clearTitle: 'すべての履歴を消去しますか？',
  clearOneTitle: '「{name}」の履歴を消去しますか？',
  clearBody: 'この端末から履歴が消えます。残高は変わりません。',
  prices: '都度払い · 料金を見る',
};
