/*
 * French wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Rechercher dans vos brouillons',
  emptyTitle: 'Aucun brouillon ne correspond',
  emptyBody:
    'Rien ici ne correspond à «\u00a0{q}\u00a0». Essayez d’autres mots ou effacez la recherche.',
  emptyAction: 'Effacer la recherche',
  emptySearchAll: 'Rechercher «\u00a0{q}\u00a0» partout',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
};
