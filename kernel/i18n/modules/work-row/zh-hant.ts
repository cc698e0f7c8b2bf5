import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: '極速完成',
  tags: { casual: '休閒娛樂', utility: '生活實用', productivity: '效率工具', smartApp: '智慧應用' },
};
