/*
 * Italian texts for searching one's own publications, in the informal `tu` form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * `Tutte`, `Pubblicate` and `Ritirate` agree with the feminine plural `pubblicazioni`; `{q}` is a
 * marker and stays untranslated.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Cerca nelle tue pubblicazioni',
  emptyTitle: 'Qui non corrisponde nulla',
  emptyBody:
    'Nulla di ciò che hai pubblicato corrisponde a “{q}”. Prova altre parole o cancella la ricerca per vedere tutto.',
  emptyAction: 'Cancella ricerca',
  emptySearchAll: 'Cerca “{q}” ovunque',
  recentTitle: 'Recenti',
  recentClear: 'Cancella',
  all: 'Tutte',
  queued: 'Presto online',
  live: 'Pubblicate',
  shelved: 'Ritirate',
  refresh: 'Aggiorna',
  refreshing: 'Aggiornamento',
};
