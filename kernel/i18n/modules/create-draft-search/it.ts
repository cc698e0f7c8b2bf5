/*
 * Italian wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * The empty-state body suggests clearing the search, which is what the emptyAction label offers;
 * keep their verbs alike.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Cerca nelle tue bozze',
  emptyTitle: 'Nessuna bozza corrisponde',
  emptyBody: 'Qui nulla corrisponde a “{q}”. Prova con altre parole o cancella la ricerca.',
  emptyAction: 'Cancella ricerca',
  emptySearchAll: 'Cerca “{q}” ovunque',
  recentTitle: 'Ricerche recenti',
  recentClear: 'Cancella',
};
