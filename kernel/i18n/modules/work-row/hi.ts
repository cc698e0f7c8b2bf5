/*
 * Hindi text for a quick-creation label and four category tags, the tags grouped under one key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'पल भर में तैयार',
  tags: {
    casual: 'मनोरंजन',
    utility: 'रोज़मर्रा के लिए',
    productivity: 'उत्पादकता',
    smartApp: 'स्मार्ट ऐप',
  },
};
