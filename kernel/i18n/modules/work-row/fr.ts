/*
 * French text for a quick-creation label, worded in the masculine ("Créé"), and four category
 * tags.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Créé en un instant',
  tags: {
    casual: 'Détente',
    utility: 'Utile au quotidien',
    productivity: 'Productivité',
    smartApp: 'App intelligente',
  },
};
