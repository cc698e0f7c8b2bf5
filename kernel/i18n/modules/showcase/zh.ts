/*
 * Simplified Chinese showcase wording: app names, subject areas, and the evolution group's texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * The holiday name is narrower than the English "Holiday Planner": it refers to looking up the
 * National Day holiday.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: { holiday: '国庆假期查询助手', ledger: '小雨记账', todo: '效率待办', current: '当前应用' },
  domains: {
    finance: '记账理财',
    focus: '时间管理与专注',
    tasks: '待办与备忘录',
    music: '音乐与声音创作',
    art: '灵感与视觉创作',
    calc: '科学计算与工具',
  },
  evolution: {
    defaultRequirement: '全面优化应用功能与体验',
    defaultMemoItem: '购买新鲜食材与水果',
    toastChart: '多维统计看板组件已更新',
    toastExport: '正在导出 CSV 结构化数据报表...',
    daysUnit: '天',
  },
};
