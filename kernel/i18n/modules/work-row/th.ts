import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'สร้างเสร็จในพริบตา',
  tags: {
    casual: 'ความบันเทิง',
    utility: 'ใช้ในชีวิตประจำวัน',
    productivity: 'เพิ่มประสิทธิภาพ',
    smartApp: 'แอปอัจฉริยะ',
  },
};
