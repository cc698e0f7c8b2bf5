/*
 * Supplies the German labels for task tags, due dates and priorities; the high key reads
 * "Dringend", meaning urgent rather than high.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Arbeit',
    design: 'Design',
    reading: 'Lesen',
    coding: 'Code',
    life: 'Leben',
    research: 'Recherche',
  },
  due: {
    today: 'Heute',
    tomorrow: 'Morgen',
    weekend: 'Wochenende',
    next_week: 'Nächste Woche',
  },
  priority: {
    low: 'Niedrig',
    medium: 'Mittel',
    high: 'Dringend',
  },
};
