/*
 * Spanish wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "Terminadas" is feminine plural to agree with "creaciones", so another noun would change it too.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Todo',
  running: 'En curso',
  done: 'Terminadas',
  failed: 'Sin terminar',
  allLoaded: 'Se muestran todas tus creaciones ({count})',
  searchPlaceholder: 'Buscar en tus creaciones',
  searchEmptyTitle: 'Ninguna creación coincide',
  searchEmptyBody: 'Nada coincide con «{q}». Prueba con otras palabras o borra la búsqueda.',
  searchEmptyAction: 'Borrar búsqueda',
  searchEverywhere: 'Buscar «{q}» en todas partes',
  recentTitle: 'Búsquedas recientes',
  recentClear: 'Borrar',
};
