/*
 * Supplies the Vietnamese labels for task options; "Cuối tuần này" names this weekend, and the
 * reading tag literally says reading books.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Công việc',
    design: 'Thiết kế',
    reading: 'Đọc sách',
    coding: 'Lập trình',
    life: 'Đời sống',
    research: 'Nghiên cứu',
  },
  due: {
    today: 'Hôm nay',
    tomorrow: 'Ngày mai',
    weekend: 'Cuối tuần này',
    next_week: 'Tuần tới',
  },
  priority: {
    low: 'Thấp',
    medium: 'Trung bình',
    high: 'Gấp',
  },
};
