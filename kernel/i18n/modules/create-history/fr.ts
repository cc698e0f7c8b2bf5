/*
 * French wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Tout',
  running: 'En cours',
  done: 'Terminées',
  failed: 'Non abouties',
  allLoaded: 'Toutes vos créations sont affichées ({count})',
  searchPlaceholder: 'Rechercher dans vos créations',
  searchEmptyTitle: 'Aucune création ne correspond',
  searchEmptyBody:
    'Rien ici ne correspond à «\u00a0{q}\u00a0». Essayez d’autres mots ou effacez la recherche.',
  searchEmptyAction: 'Effacer la recherche',
  searchEverywhere: 'Rechercher «\u00a0{q}\u00a0» partout',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
};
