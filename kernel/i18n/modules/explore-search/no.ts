/*
 * Norwegian texts for searching within an explore channel, empty results included.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * "Treff" is both singular and plural; the count follows a colon in resultSub but leads in
 * resultOne.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Søk i denne kanalen',
  emptyTitle: 'Ingen treff i denne kanalen',
  emptyBody:
    'Ingenting samsvarer med «{q}». Prøv andre ord, eller tøm søket for å se hele kanalen.',
  emptyAction: 'Tøm søket',
  resultSub: 'Treff: {count}',
  recentTitle: 'Nylige',
  recentClear: 'Tøm',
  emptyAllContent: 'Søk etter «{q}» overalt',
  resultOne: '1 treff',
};
