/*
 * Supplies the Spanish labels for task options; the priority adjectives are feminine to agree with
 * "prioridad", so keep that in changes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Trabajo',
    design: 'Diseño',
    reading: 'Lectura',
    coding: 'Código',
    life: 'Vida',
    research: 'Investigación',
  },
  due: {
    today: 'Hoy',
    tomorrow: 'Mañana',
    weekend: 'Fin de semana',
    next_week: 'Próxima semana',
  },
  priority: {
    low: 'Baja',
    medium: 'Media',
    high: 'Urgente',
  },
};
