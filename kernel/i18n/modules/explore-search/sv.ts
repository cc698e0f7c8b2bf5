/*
 * Swedish texts for searching within an explore channel, empty results included.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Swedish uses the same mark ” on both sides of {q}, so the opening one is intentional.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Sök i den här kanalen',
  emptyTitle: 'Inga träffar i den här kanalen',
  emptyBody: 'Inget matchar ”{q}”. Prova andra ord eller rensa sökningen för att se hela kanalen.',
  emptyAction: 'Rensa sökning',
  resultSub: 'Träffar: {count}',
  recentTitle: 'Senaste',
  recentClear: 'Rensa',
  emptyAllContent: 'Sök efter ”{q}” överallt',
  resultOne: '1 träff',
};
