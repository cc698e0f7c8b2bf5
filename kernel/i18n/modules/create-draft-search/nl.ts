/*
 * Dutch wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * The quotes around {q} are curly ones; a straight apostrophe there would end the string early.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Zoek in je concepten',
  emptyTitle: 'Geen concept gevonden',
  emptyBody: 'Niets komt overeen met ‘{q}’. Probeer andere woorden of wis de zoekopdracht.',
  emptyAction: 'Zoekopdracht wissen',
  emptySearchAll: 'Overal zoeken naar ‘{q}’',
  recentTitle: 'Recent gezocht',
  recentClear: 'Wissen',
};
