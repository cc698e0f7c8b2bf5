import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Tạo xong trong chớp mắt',
  tags: {
    casual: 'Giải trí',
    utility: 'Tiện ích hằng ngày',
    productivity: 'Năng suất',
    smartApp: 'Ứng dụng thông minh',
  },
};
