import { createRecentSearchLane } from '@/kernel/surfaces/search/recent-lane';

/** What was searched for everywhere. The settings leave it alone when they clear the terms of the lists. */
export const searchHistory = createRecentSearchLane('orvanta.searchHistory', {
  mostTerms: 12,
  longestTerm: 128,
  caseCounts: true,
  former: ['orvanta.searchHistory'],
});
