/*
 * Spanish texts for searching one's own publications, with the labels of the filters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * The filter labels are feminine plural to agree with `publicaciones`. The marker `{q}` must keep
 * its spelling inside the guillemets.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Buscar en tus publicaciones',
  emptyTitle: 'Aquí no hay nada que coincida',
  emptyBody:
    'Nada de lo que has publicado coincide con «{q}». Prueba con otras palabras o borra la búsqueda para verlo todo.',
  emptyAction: 'Borrar búsqueda',
  emptySearchAll: 'Buscar «{q}» en todas partes',
  recentTitle: 'Recientes',
  recentClear: 'Borrar',
  all: 'Todas',
  queued: 'Pronto en línea',
  live: 'Publicadas',
  shelved: 'Retiradas',
  refresh: 'Actualizar',
  refreshing: 'Actualizando',
};
