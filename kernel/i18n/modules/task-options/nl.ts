/*
 * Supplies the Dutch labels for task options; "Morgen" can also mean morning, but within the due
 * group it reads as tomorrow.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Werk',
    design: 'Ontwerp',
    reading: 'Lezen',
    coding: 'Code',
    life: 'Leven',
    research: 'Onderzoek',
  },
  due: {
    today: 'Vandaag',
    tomorrow: 'Morgen',
    weekend: 'Weekend',
    next_week: 'Volgende week',
  },
  priority: {
    low: 'Laag',
    medium: 'Gemiddeld',
    high: 'Dringend',
  },
};
