/*
 * Defines the English task option labels under the name taskOptions; the nested shape here is what
 * the translations are typed from.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const TASK_OPTIONS_TEXTS = defineTexts('taskOptions', {
  tags: {
    work: 'Work',
    design: 'Design',
    reading: 'Reading',
    coding: 'Coding',
    life: 'Life',
    research: 'Research',
  },
  due: {
    today: 'Today',
    tomorrow: 'Tomorrow',
    weekend: 'Weekend',
    next_week: 'Next Week',
  },
  priority: {
    low: 'Low',
    medium: 'Medium',
    high: 'Urgent',
  },
});
