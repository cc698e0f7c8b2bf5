/*
 * Traditional Chinese showcase wording: app names, subject areas, and the evolution group's texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * App names are not literal versions of the English: holiday names a National Day holiday lookup
 * helper, not a general planner.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: '國慶假期查詢助手',
    ledger: '小雨記帳',
    todo: '效率待辦',
    current: '目前應用',
  },
  domains: {
    finance: '記帳理財',
    focus: '時間管理與專注',
    tasks: '待辦與備忘錄',
    music: '音樂與聲音創作',
    art: '靈感與視覺創作',
    calc: '科學計算與工具',
  },
  evolution: {
    defaultRequirement: '全面最佳化應用功能與體驗',
    defaultMemoItem: '購買新鮮食材與水果',
    toastChart: '多維統計看板組件已更新',
    toastExport: '正在匯出 CSV 結構化數據報表...',
    daysUnit: '天',
  },
};
