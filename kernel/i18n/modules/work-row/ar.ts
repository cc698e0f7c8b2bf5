/*
 * Arabic text for a quick-creation label and four category tags, the tags grouped under their own
 * key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'أُنشئ في لحظات',
  tags: {
    casual: 'ترفيه',
    utility: 'للحياة اليومية',
    productivity: 'إنتاجية',
    smartApp: 'تطبيق ذكي',
  },
};
