/*
 * Swedish wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "Klara" is the plural form, as the label covers several works at once.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Alla',
  running: 'Pågår',
  done: 'Klara',
  failed: 'Blev inte klara',
  allLoaded: 'Alla dina verk visas ({count})',
  searchPlaceholder: 'Sök bland dina verk',
  searchEmptyTitle: 'Inget verk matchar',
  searchEmptyBody: 'Inget här matchar ”{q}”. Prova andra ord eller rensa sökningen.',
  searchEmptyAction: 'Rensa sökning',
  searchEverywhere: 'Sök överallt efter ”{q}”',
  recentTitle: 'Senaste sökningar',
  recentClear: 'Rensa',
};
