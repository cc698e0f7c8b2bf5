/*
 * Words the favorites screen: its search field, its recent list, and the empty states with the way
 * out of each.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The plain emptyTitle and emptyBody belong to a search without a match; the stars, recent and
 * works variants are for lists that hold nothing yet. {q} stands for the search words in both
 * emptyBody and emptySearchAll.
 */
export const FAVORITES_TEXTS = defineTexts('favorites', {
  placeholder: 'Search your favorites',
  emptyTitle: 'Nothing here matches that word',
  emptyBody:
    'Nothing in this segment matches “{q}”. Try another wording, or clear it to see them all.',
  emptyAction: 'Clear search',
  emptySearchAll: 'Search everywhere for “{q}”',
  recentTitle: 'Recent',
  recentClear: 'Clear',
  goDiscover: 'Go to Discover',
  starsEmptyTitle: 'Nothing saved yet',
  starsEmptyBody: 'Apps and works you save show up here.',
  recentEmptyTitle: 'No apps opened yet',
  recentEmptyBody: 'Apps you open show up here.',
  backToStars: 'Show favorites',
  worksEmptyTitle: 'No favorite works yet',
  worksEmptyBody: 'Add a work to your favorites and it will show up here.',
  goWorks: 'See your works',
  onlyOwnWorks: 'So far you’ve saved only your own works',
});
