/*
 * Supplies the Thai labels for task options; the weekend text means this weekend, matching a due
 * date rather than weekends in general.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'งาน',
    design: 'ออกแบบ',
    reading: 'การอ่าน',
    coding: 'การเขียนโค้ด',
    life: 'ชีวิต',
    research: 'วิจัย',
  },
  due: {
    today: 'วันนี้',
    tomorrow: 'พรุ่งนี้',
    weekend: 'สุดสัปดาห์นี้',
    next_week: 'สัปดาห์หน้า',
  },
  priority: {
    low: 'ต่ำ',
    medium: 'ปานกลาง',
    high: 'ด่วน',
  },
};
