/*
 * Spanish text for a quick-creation label, worded in the feminine ("Creada"), and four category
 * tags.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Creada en un momento',
  tags: {
    casual: 'Ocio',
    utility: 'Útil cada día',
    productivity: 'Productividad',
    smartApp: 'App inteligente',
  },
};
