/*
 * German wording for the draft search, its no-match state and the list of recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * {q} sits inside „ and “, which are part of the text, not string delimiters.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Deine Entwürfe durchsuchen',
  emptyTitle: 'Kein passender Entwurf',
  emptyBody: 'Zu „{q}“ gibt es hier nichts. Versuch andere Wörter oder lösche die Suche.',
  emptyAction: 'Suche löschen',
  emptySearchAll: 'Überall nach „{q}“ suchen',
  recentTitle: 'Letzte Suchen',
  recentClear: 'Löschen',
};
