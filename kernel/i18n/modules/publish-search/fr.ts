import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Rechercher dans vos publications',
  emptyTitle: 'Rien ne correspond ici',
  emptyBody:
    'Aucune de vos publications ne correspond à « {q} ». Essayez d’autres mots ou effacez la recherche pour tout voir.',
  emptyAction: 'Effacer la recherche',
  emptySearchAll: 'Rechercher « {q} » partout',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
  all: 'Toutes',
  queued: 'Bientôt en ligne',
  live: 'Publiées',
  shelved: 'Retirées',
  refresh: 'Actualiser',
  refreshing: 'Actualisation',
};
