/*
 * Portuguese text for a quick-creation label, worded in the masculine ("Criado"), and four
 * category tags.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Criado num instante',
  tags: {
    casual: 'Diversão',
    utility: 'Útil no dia a dia',
    productivity: 'Produtividade',
    smartApp: 'App inteligente',
  },
};
