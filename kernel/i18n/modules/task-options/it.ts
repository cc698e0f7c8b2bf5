/*
 * Supplies the Italian labels for task options; "Media" is the feminine adjective for medium
 * priority, not a word about media files.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Lavoro',
    design: 'Design',
    reading: 'Lettura',
    coding: 'Codice',
    life: 'Vita',
    research: 'Ricerca',
  },
  due: {
    today: 'Oggi',
    tomorrow: 'Domani',
    weekend: 'Fine settimana',
    next_week: 'Prossima settimana',
  },
  priority: {
    low: 'Bassa',
    medium: 'Media',
    high: 'Urgente',
  },
};
