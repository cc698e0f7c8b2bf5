/*
 * Italian wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "Completate" is feminine plural for "creazioni"; the bracketed {count} keeps the number outside
 * the sentence.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Tutto',
  running: 'In corso',
  done: 'Completate',
  failed: 'Non completate',
  allLoaded: 'Tutte le tue creazioni sono qui ({count})',
  searchPlaceholder: 'Cerca nelle tue creazioni',
  searchEmptyTitle: 'Nessuna creazione corrisponde',
  searchEmptyBody: 'Qui nulla corrisponde a “{q}”. Prova con altre parole o cancella la ricerca.',
  searchEmptyAction: 'Cancella ricerca',
  searchEverywhere: 'Cerca “{q}” ovunque',
  recentTitle: 'Ricerche recenti',
  recentClear: 'Cancella',
};
