/*
 * Italian text for a quick-creation label, worded in the feminine ("Creata"), and four category
 * tags.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Creata in un attimo',
  tags: {
    casual: 'Svago',
    utility: 'Utile ogni giorno',
    productivity: 'Produttività',
    smartApp: 'App intelligente',
  },
};
