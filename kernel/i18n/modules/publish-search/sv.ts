/*
 * Supplies the Swedish wording for searching one's own publications, including what to show when
 * nothing matches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * Swedish puts the same ” mark on both sides of {q}. The status labels are plural because they
 * describe groups of publications.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Sök bland dina publiceringar',
  emptyTitle: 'Inget här matchar',
  emptyBody:
    'Inget du har publicerat matchar ”{q}”. Prova andra ord eller rensa sökningen för att se allt.',
  emptyAction: 'Rensa sökning',
  emptySearchAll: 'Sök överallt efter ”{q}”',
  recentTitle: 'Senaste',
  recentClear: 'Rensa',
  all: 'Alla',
  queued: 'Snart ute',
  live: 'Publicerade',
  shelved: 'Nedtagna',
  refresh: 'Uppdatera',
  refreshing: 'Uppdaterar',
};
