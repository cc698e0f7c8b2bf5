/*
 * French texts for searching one's own publications, in the polite `vous` form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Rechercher dans vos publications',
  emptyTitle: 'Rien ne correspond ici',
  emptyBody:
    'Aucune de vos publications ne correspond à «\u00a0{q}\u00a0». Essayez d’autres mots ou effacez la recherche pour tout voir.',
  emptyAction: 'Effacer la recherche',
  emptySearchAll: 'Rechercher «\u00a0{q}\u00a0» partout',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
  all: 'Toutes',
  queued: 'Bientôt en ligne',
  live: 'Publiées',
  shelved: 'Retirées',
  refresh: 'Actualiser',
  refreshing: 'Actualisation',
};
