import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: '极速生成',
  tags: { casual: '休闲娱乐', utility: '生活实用', productivity: '效率工具', smartApp: '智能应用' },
};
