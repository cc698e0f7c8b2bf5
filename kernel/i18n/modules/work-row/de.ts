/*
 * German text for a quick-creation label and four category tags, nested apart from the label.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Im Nu gebaut',
  tags: {
    casual: 'Unterhaltung',
    utility: 'Für den Alltag',
    productivity: 'Produktivität',
    smartApp: 'Smarte App',
  },
};
