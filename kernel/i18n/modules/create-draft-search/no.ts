/*
 * Norwegian wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * Offers two ways out of an empty result: clear the query or search everywhere.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Søk i utkastene dine',
  emptyTitle: 'Ingen utkast passer',
  emptyBody: 'Ingenting her passer med «{q}». Prøv andre ord, eller tøm søket.',
  emptyAction: 'Tøm søket',
  emptySearchAll: 'Søk overalt etter «{q}»',
  recentTitle: 'Siste søk',
  recentClear: 'Tøm',
};
