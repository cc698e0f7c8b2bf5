/*
 * Supplies the French labels for task options; "Aujourd'hui" is in double quotes because its
 * straight apostrophe would end a single-quoted string.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Travail',
    design: 'Design',
    reading: 'Lecture',
    coding: 'Code',
    life: 'Vie',
    research: 'Recherche',
  },
  due: {
    today: "Aujourd'hui",
    tomorrow: 'Demain',
    weekend: 'Ce week-end',
    next_week: 'Semaine prochaine',
  },
  priority: {
    low: 'Basse',
    medium: 'Moyenne',
    high: 'Urgent',
  },
};
