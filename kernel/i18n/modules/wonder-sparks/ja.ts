/*
 * Japanese labels and toasts for the daily ideas, covering routes, seeding the input field and the
 * pouch.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * toastSeeded speaks of the input field (入力欄), while capsuleToastLaunched names the creation
 * screen (作成画面).
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: '作りに行く',
  routeDiscover: '見てまわる',
  routeInsights: 'まとめを読む',
  routeMarket: 'アプリを開く',
  brief: '内容',
  toastSeeded: 'アイデアを入力欄に入れました。直してから始めましょう',
  keep: '取っておく',
  kept: 'ポーチに入っています',
  toastKept: 'ポーチに入れました',
  toastReleased: 'ポーチから出しました',
  undo: '元に戻す',
  almanacTitle: '今日のアイデア',
  almanacSub: '今日の3つ。最初のひとつはワンダーに',
  almanacMore: '入れ替える',
  almanacSheetSub: '進みたい道を選ぶ',
  capsuleToastLaunched: 'プランを作成画面に送りました',
  tooLong: 'プロンプトが長すぎてポーチに入りません',
};
