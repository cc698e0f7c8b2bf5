/*
 * Japanese text for a quick-creation label and four category tags, grouped under one key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'あっという間に完成',
  tags: {
    casual: 'エンタメ',
    utility: '生活に便利',
    productivity: '仕事の効率化',
    smartApp: 'スマートアプリ',
  },
};
