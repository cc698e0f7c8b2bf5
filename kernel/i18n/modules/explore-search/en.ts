/*
 * Defines the English channel search texts and the type its translations use.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The resultSub pattern would give "1 matches" for one hit, so resultOne holds "1 match".
 */
export const EXPLORE_SEARCH_TEXTS = defineTexts('exploreSearch', {
  placeholder: 'Search this channel',
  emptyTitle: 'Nothing in this channel matches',
  emptyBody:
    'Nothing here matches “{q}”. Try another wording, or clear it to see the whole channel.',
  emptyAction: 'Clear search',
  resultSub: '{count} matches',
  recentTitle: 'Recent',
  recentClear: 'Clear',
  emptyAllContent: 'Search everything for “{q}”',
  resultOne: '1 match',
});
