/*
 * Dutch text for a quick-creation label and four category tags, the tags grouped under one key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'In een oogwenk gemaakt',
  tags: {
    casual: 'Ontspanning',
    utility: 'Handig voor elke dag',
    productivity: 'Productiviteit',
    smartApp: 'Slimme app',
  },
};
