/*
 * German texts for searching one's own publications, in the informal `du` form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * `{q}` sits in plain quotes, not a template literal, so it stays a literal marker here; translate
 * around it and keep it unchanged.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Deine Veröffentlichungen durchsuchen',
  emptyTitle: 'Hier passt nichts dazu',
  emptyBody:
    'Nichts, was du veröffentlicht hast, passt zu „{q}“. Versuche es anders, oder lösch die Suche, um alles zu sehen.',
  emptyAction: 'Suche löschen',
  emptySearchAll: 'Überall nach „{q}“ suchen',
  recentTitle: 'Zuletzt gesucht',
  recentClear: 'Löschen',
  all: 'Alle',
  queued: 'Bald online',
  live: 'Veröffentlicht',
  shelved: 'Zurückgezogen',
  refresh: 'Aktualisieren',
  refreshing: 'Wird aktualisiert',
};
