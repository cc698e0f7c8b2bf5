/*
 * Defines the English works-history texts, whose type the translations of this module follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * {count} belongs to the end-of-list line and {q} to the two search strings; translations reuse
 * these names.
 */
export const CREATE_HISTORY_TEXTS = defineTexts('createHistory', {
  all: 'All',
  running: 'In progress',
  done: 'Finished',
  failed: 'Did not finish',
  allLoaded: 'All {count} works shown',
  searchPlaceholder: 'Search your works',
  searchEmptyTitle: 'No work matches that word',
  searchEmptyBody: 'Nothing here matches “{q}”. Try another wording, or clear it to see them all.',
  searchEmptyAction: 'Clear search',
  searchEverywhere: 'Search everywhere for “{q}”',
  recentTitle: 'Recent',
  recentClear: 'Clear',
});
