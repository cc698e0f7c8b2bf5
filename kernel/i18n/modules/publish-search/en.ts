/*
 * Defines the English texts for searching one's own publications; the translations take their type
 * from it.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * `{q}` marks where the searched words belong, in both `emptyBody` and `emptySearchAll`.
 */
export const PUBLISH_SEARCH_TEXTS = defineTexts('publishSearch', {
  placeholder: 'Search your publications',
  emptyTitle: 'Nothing on this shelf matches',
  emptyBody:
    'Nothing you published matches “{q}”. Try another wording, or clear it to see them all.',
  emptyAction: 'Clear search',
  emptySearchAll: 'Search everywhere for “{q}”',
  recentTitle: 'Recent',
  recentClear: 'Clear',
  all: 'All',
  queued: 'Going live',
  live: 'Published',
  shelved: 'Taken down',
  refresh: 'Refresh',
  refreshing: 'Refreshing',
});
