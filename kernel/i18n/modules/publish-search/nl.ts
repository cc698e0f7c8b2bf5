/*
 * Dutch texts for searching one's own publications, in the informal `je` form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * The quotes around `{q}` are typographic; a straight single quote there would end the string. The
 * marker itself stays as in English.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Zoek in je publicaties',
  emptyTitle: 'Hier past niets bij',
  emptyBody:
    'Niets wat je hebt gepubliceerd past bij ‘{q}’. Probeer andere woorden of wis de zoekopdracht om alles te zien.',
  emptyAction: 'Zoekopdracht wissen',
  emptySearchAll: 'Overal zoeken naar ‘{q}’',
  recentTitle: 'Recent',
  recentClear: 'Wissen',
  all: 'Alle',
  queued: 'Binnenkort online',
  live: 'Gepubliceerd',
  shelved: 'Offline gehaald',
  refresh: 'Vernieuwen',
  refreshing: 'Wordt vernieuwd',
};
