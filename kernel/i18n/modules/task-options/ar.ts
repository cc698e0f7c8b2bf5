/*
 * Supplies the Arabic labels for task tags, due dates and priorities, in three nested groups whose
 * keys match the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'عمل',
    design: 'تصميم',
    reading: 'قراءة',
    coding: 'برمجة',
    life: 'حياة',
    research: 'بحث',
  },
  due: {
    today: 'اليوم',
    tomorrow: 'غدًا',
    weekend: 'عطلة نهاية الأسبوع',
    next_week: 'الأسبوع القادم',
  },
  priority: {
    low: 'منخفضة',
    medium: 'متوسطة',
    high: 'عاجل',
  },
};
