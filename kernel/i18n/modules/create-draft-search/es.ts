/*
 * Spanish wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * Both strings with {q} wrap it in « and », so the searched word stands out from the sentence.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Buscar en tus borradores',
  emptyTitle: 'Ningún borrador coincide',
  emptyBody: 'Nada coincide con «{q}». Prueba con otras palabras o borra la búsqueda.',
  emptyAction: 'Borrar búsqueda',
  emptySearchAll: 'Buscar «{q}» en todas partes',
  recentTitle: 'Búsquedas recientes',
  recentClear: 'Borrar',
};
