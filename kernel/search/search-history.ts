import { createRecentSearchLane } from '@/kernel/surfaces/search/recent-lane';

/** The terms of the search over everything. Clearing the terms of the lists in the settings doesn't delete them. */
export const searchHistory = createRecentSearchLane('orvanta.searchHistory', {
  mostTerms: 12,
  longestTerm: 128,
  caseCounts: true,
  former: ['orvanta.searchHistory'],
});
