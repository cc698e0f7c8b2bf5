import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Rechercher dans vos brouillons',
  emptyTitle: 'Aucun brouillon ne correspond',
  emptyBody: 'Rien ici ne correspond à « {q} ». Essayez d’autres mots ou effacez la recherche.',
  emptyAction: 'Effacer la recherche',
  emptySearchAll: 'Rechercher « {q} » partout',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
};
