/*
 * Supplies the Indonesian labels for task options; the inner keys, including next_week, stay in
 * English and only the values change.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Kerja',
    design: 'Desain',
    reading: 'Membaca',
    coding: 'Koding',
    life: 'Hidup',
    research: 'Riset',
  },
  due: {
    today: 'Hari ini',
    tomorrow: 'Besok',
    weekend: 'Akhir pekan',
    next_week: 'Minggu depan',
  },
  priority: {
    low: 'Rendah',
    medium: 'Sedang',
    high: 'Mendesak',
  },
};
