/*
 * Japanese showcase wording: app names, subject areas, and the evolution group's default inputs
 * and toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * 日 is a counter with no plural form, so daysUnit fits after any number; the number itself is not
 * part of the text.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: '休日プランナー',
    ledger: 'かんたん家計簿',
    todo: 'タスク管理',
    current: '現在のアプリ',
  },
  domains: {
    finance: '家計簿と予算',
    focus: '時間管理と集中',
    tasks: 'タスクとメモ',
    music: '音楽とサウンド',
    art: 'ひらめきとビジュアルアート',
    calc: '計算と便利ツール',
  },
  evolution: {
    defaultRequirement: 'アプリの機能と使い心地を全体的に改善',
    defaultMemoItem: '新鮮な食材と果物を買う',
    toastChart: '統計ダッシュボードを更新しました',
    toastExport: 'CSV レポートを書き出しています…',
    daysUnit: '日',
  },
};
