/*
 * French texts for searching within an explore channel, with its empty and recent states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Rechercher dans cette chaîne',
  emptyTitle: 'Aucun résultat dans cette chaîne',
  emptyBody:
    'Rien ne correspond à «\u00a0{q}\u00a0». Essayez d’autres mots ou effacez la recherche pour tout voir.',
  emptyAction: 'Effacer la recherche',
  resultSub: 'Résultats\u00a0: {count}',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
  emptyAllContent: 'Chercher «\u00a0{q}\u00a0» partout',
  resultOne: '1 résultat',
};
