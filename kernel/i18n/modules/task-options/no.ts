/*
 * Supplies the Norwegian labels for task options; "Haster" is a verb form saying the task is
 * urgent, not an adjective.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Arbeid',
    design: 'Design',
    reading: 'Lesing',
    coding: 'Koding',
    life: 'Liv',
    research: 'Forskning',
  },
  due: {
    today: 'I dag',
    tomorrow: 'I morgen',
    weekend: 'Helg',
    next_week: 'Neste uke',
  },
  priority: {
    low: 'Lav',
    medium: 'Middels',
    high: 'Haster',
  },
};
