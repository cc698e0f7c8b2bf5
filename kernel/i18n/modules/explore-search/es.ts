/*
 * Spanish texts for searching within an explore channel and for widening an empty search.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * "Resultados: {count}" keeps the plural as a heading; resultOne has the singular, "1 resultado".
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Buscar en este canal',
  emptyTitle: 'Sin resultados en este canal',
  emptyBody:
    'Nada coincide con «{q}». Prueba con otras palabras o borra la búsqueda para ver todo el canal.',
  emptyAction: 'Borrar búsqueda',
  resultSub: 'Resultados: {count}',
  recentTitle: 'Recientes',
  recentClear: 'Borrar',
  emptyAllContent: 'Buscar «{q}» en todo',
  resultOne: '1 resultado',
};
