/*
 * Swedish wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * Swedish uses the same mark ” on both sides of {q}; the opening one is intentional.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Sök bland dina utkast',
  emptyTitle: 'Inget utkast matchar',
  emptyBody: 'Inget här matchar ”{q}”. Prova andra ord eller rensa sökningen.',
  emptyAction: 'Rensa sökning',
  emptySearchAll: 'Sök överallt efter ”{q}”',
  recentTitle: 'Senaste sökningar',
  recentClear: 'Rensa',
};
