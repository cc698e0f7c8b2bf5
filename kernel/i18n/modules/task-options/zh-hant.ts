/*
 * Supplies the Traditional Chinese labels for task options; weekend means this weekend, and high
 * reads as urgent.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: '工作',
    design: '設計',
    reading: '閱讀',
    coding: '程式',
    life: '生活',
    research: '研究',
  },
  due: {
    today: '今天',
    tomorrow: '明天',
    weekend: '本週末',
    next_week: '下週',
  },
  priority: {
    low: '低',
    medium: '中',
    high: '緊急',
  },
};
