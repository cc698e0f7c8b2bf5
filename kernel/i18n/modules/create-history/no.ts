/*
 * Norwegian wording for the works history: state labels, the end-of-list line, and a search with
 * its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "Ferdige" is plural because the label describes a group of works, not one.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Alle',
  running: 'Pågår',
  done: 'Ferdige',
  failed: 'Ble ikke ferdige',
  allLoaded: 'Alle verkene dine vises ({count})',
  searchPlaceholder: 'Søk i verkene dine',
  searchEmptyTitle: 'Ingen verk passer',
  searchEmptyBody: 'Ingenting her passer med «{q}». Prøv andre ord, eller tøm søket.',
  searchEmptyAction: 'Tøm søket',
  searchEverywhere: 'Søk overalt etter «{q}»',
  recentTitle: 'Siste søk',
  recentClear: 'Tøm',
};
