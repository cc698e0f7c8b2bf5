/*
 * Korean text for a quick-creation label and four category tags, grouped under one key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: '순식간에 완성',
  tags: {
    casual: '가벼운 재미',
    utility: '생활 도우미',
    productivity: '생산성',
    smartApp: '스마트 앱',
  },
};
