/*
 * Dutch texts for searching within an explore channel, with its empty and recent states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Queries sit in single curly quotes here. "Resultaten: {count}" is plural, and resultOne gives "1
 * resultaat".
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Zoeken in dit kanaal',
  emptyTitle: 'Niets gevonden in dit kanaal',
  emptyBody:
    'Niets komt overeen met ‘{q}’. Probeer andere woorden of wis de zoekopdracht om alles te zien.',
  emptyAction: 'Zoekopdracht wissen',
  resultSub: 'Resultaten: {count}',
  recentTitle: 'Recent',
  recentClear: 'Wissen',
  emptyAllContent: 'Overal zoeken naar ‘{q}’',
  resultOne: '1 resultaat',
};
