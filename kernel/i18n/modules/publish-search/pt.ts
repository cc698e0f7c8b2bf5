/*
 * Supplies the Portuguese wording for searching one's own publications, from the search box to the
 * no-match message and status filters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * The feminine plurals Todas and Publicadas agree with publicações. Keep {q} unchanged, since it
 * marks the query's place.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Pesquisar nas suas publicações',
  emptyTitle: 'Nada aqui corresponde',
  emptyBody:
    'Nada do que você publicou corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa para ver tudo.',
  emptyAction: 'Limpar pesquisa',
  emptySearchAll: 'Pesquisar “{q}” em tudo',
  recentTitle: 'Recentes',
  recentClear: 'Limpar',
  all: 'Todas',
  queued: 'Logo no ar',
  live: 'Publicadas',
  shelved: 'Fora do ar',
  refresh: 'Atualizar',
  refreshing: 'Atualizando',
};
