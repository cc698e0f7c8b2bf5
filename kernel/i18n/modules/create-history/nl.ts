/*
 * Dutch wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * The total follows in brackets, so "Al je werken staan hier" reads as a full sentence without it.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Alles',
  running: 'Bezig',
  done: 'Klaar',
  failed: 'Niet gelukt',
  allLoaded: 'Al je werken staan hier ({count})',
  searchPlaceholder: 'Zoek in je werken',
  searchEmptyTitle: 'Geen werk gevonden',
  searchEmptyBody: 'Niets komt overeen met ‘{q}’. Probeer andere woorden of wis de zoekopdracht.',
  searchEmptyAction: 'Zoekopdracht wissen',
  searchEverywhere: 'Overal zoeken naar ‘{q}’',
  recentTitle: 'Recent gezocht',
  recentClear: 'Wissen',
};
