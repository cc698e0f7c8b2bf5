/*
 * Norwegian texts for searching one's own publications, with filter and refresh labels.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * `{q}` marks the searched words in two texts; the guillemets belong to the translation, the
 * marker does not.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Søk i det du har publisert',
  emptyTitle: 'Ingenting her passer',
  emptyBody:
    'Ingenting du har publisert, passer til «{q}». Prøv andre ord, eller tøm søket for å se alt.',
  emptyAction: 'Tøm søket',
  emptySearchAll: 'Søk overalt etter «{q}»',
  recentTitle: 'Nylige',
  recentClear: 'Tøm',
  all: 'Alle',
  queued: 'Snart ute',
  live: 'Publisert',
  shelved: 'Tatt ned',
  refresh: 'Oppdater',
  refreshing: 'Oppdaterer',
};
