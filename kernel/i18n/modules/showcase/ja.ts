import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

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
    defaultMemoItem: '新鮮な食材と果物を買う',
  },
};
