/*
 * Supplies the Turkish labels for task options; the dotted capital in "İş" is a distinct letter,
 * so plain case conversion can alter it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'İş',
    design: 'Tasarım',
    reading: 'Okuma',
    coding: 'Kodlama',
    life: 'Yaşam',
    research: 'Araştırma',
  },
  due: {
    today: 'Bugün',
    tomorrow: 'Yarın',
    weekend: 'Hafta sonu',
    next_week: 'Gelecek hafta',
  },
  priority: {
    low: 'Düşük',
    medium: 'Orta',
    high: 'Acil',
  },
};
