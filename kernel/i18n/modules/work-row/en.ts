/*
 * Defines the English quick-creation label and category tags whose shape the translations follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const WORK_ROW_TEXTS = defineTexts('workRow', {
  instantGenerated: 'Built in moments',
  tags: {
    casual: 'Fun',
    utility: 'Everyday help',
    productivity: 'Productivity',
    smartApp: 'Smart app',
  },
});
