/*
 * German texts for searching within an explore channel, from the input hint to the empty state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * "Treffer" is the same in singular and plural, so "Treffer: 5" and "1 Treffer" both read
 * correctly.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Diesen Kanal durchsuchen',
  emptyTitle: 'Kein Treffer in diesem Kanal',
  emptyBody:
    'Hier passt nichts zu „{q}“. Versuche es mit anderen Worten oder lösche die Suche, um alles zu sehen.',
  emptyAction: 'Suche löschen',
  resultSub: 'Treffer: {count}',
  recentTitle: 'Zuletzt gesucht',
  recentClear: 'Löschen',
  emptyAllContent: 'Überall nach „{q}“ suchen',
  resultOne: '1 Treffer',
};
