/*
 * Supplies the Swedish labels for task options; "Idag" and "Imorgon" are written as one word,
 * where Norwegian uses two.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Arbete',
    design: 'Design',
    reading: 'Läsning',
    coding: 'Kodning',
    life: 'Liv',
    research: 'Forskning',
  },
  due: {
    today: 'Idag',
    tomorrow: 'Imorgon',
    weekend: 'Helg',
    next_week: 'Nästa vecka',
  },
  priority: {
    low: 'Låg',
    medium: 'Medel',
    high: 'Brådskande',
  },
};
