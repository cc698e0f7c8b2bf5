/*
 * Supplies the Russian labels for task options; "Срочно" is an adverb, so unlike the other two
 * priorities it carries no gender.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Работа',
    design: 'Дизайн',
    reading: 'Чтение',
    coding: 'Код',
    life: 'Жизнь',
    research: 'Исследования',
  },
  due: {
    today: 'Сегодня',
    tomorrow: 'Завтра',
    weekend: 'Выходные',
    next_week: 'Следующая неделя',
  },
  priority: {
    low: 'Низкая',
    medium: 'Средняя',
    high: 'Срочно',
  },
};
