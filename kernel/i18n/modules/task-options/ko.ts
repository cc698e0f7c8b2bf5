/*
 * Supplies the Korean labels for task options; coding is labelled as development and high as
 * urgent.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: '업무',
    design: '디자인',
    reading: '독서',
    coding: '개발',
    life: '일상',
    research: '리서치',
  },
  due: {
    today: '오늘',
    tomorrow: '내일',
    weekend: '주말',
    next_week: '다음 주',
  },
  priority: {
    low: '낮음',
    medium: '보통',
    high: '긴급',
  },
};
