/*
 * Italian texts for searching within an explore channel, plus the offer to search everywhere.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * The plural label comes before {count}, as in "Risultati: 5"; resultOne carries the singular
 * "risultato".
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Cerca in questo canale',
  emptyTitle: 'Nessun risultato in questo canale',
  emptyBody:
    'Niente corrisponde a “{q}”. Prova con altre parole o cancella la ricerca per vedere tutto il canale.',
  emptyAction: 'Cancella ricerca',
  resultSub: 'Risultati: {count}',
  recentTitle: 'Recenti',
  recentClear: 'Cancella',
  emptyAllContent: 'Cerca “{q}” ovunque',
  resultOne: '1 risultato',
};
