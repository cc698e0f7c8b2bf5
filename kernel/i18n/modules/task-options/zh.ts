/*
 * Simplified Chinese labels for task tags, due dates and priorities, typed against the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

/**
 * `high` is worded as "urgent", while `low` and `medium` are plain levels.
 */
export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: '工作',
    design: '设计',
    reading: '阅读',
    coding: '代码',
    life: '生活',
    research: '调研',
  },
  due: {
    today: '今天',
    tomorrow: '明天',
    weekend: '本周末',
    next_week: '下周',
  },
  priority: {
    low: '低',
    medium: '中',
    high: '紧急',
  },
};
