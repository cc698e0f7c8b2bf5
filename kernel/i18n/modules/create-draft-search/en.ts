/*
 * Defines the English draft-search texts, from which the other languages take their type.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The name passed here matches the constant each translation exports.
 */
export const CREATE_DRAFT_SEARCH_TEXTS = defineTexts('createDraftSearch', {
  placeholder: 'Search your drafts',
  emptyTitle: 'No draft matches that word',
  emptyBody: 'Nothing here matches “{q}”. Try another wording, or clear it to see them all.',
  emptyAction: 'Clear search',
  emptySearchAll: 'Search everywhere for “{q}”',
  recentTitle: 'Recent searches',
  recentClear: 'Clear',
});
