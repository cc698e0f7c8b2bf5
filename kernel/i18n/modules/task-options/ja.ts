/*
 * Supplies the Japanese labels for task options; the weekend label says this weekend, more
 * specific than the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: '仕事',
    design: 'デザイン',
    reading: '読書',
    coding: '開発',
    life: '生活',
    research: '調査',
  },
  due: {
    today: '今日',
    tomorrow: '明日',
    weekend: '今週末',
    next_week: '来週',
  },
  priority: {
    low: '低',
    medium: '中',
    high: '緊急',
  },
};
