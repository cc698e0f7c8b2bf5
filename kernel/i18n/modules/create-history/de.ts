/*
 * German wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * {count} is the total shown, {q} the searched word; neither name may be translated.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Alle',
  running: 'In Arbeit',
  done: 'Fertig',
  failed: 'Nicht fertig geworden',
  allLoaded: 'Alle {count} Werke werden angezeigt',
  searchPlaceholder: 'Deine Werke durchsuchen',
  searchEmptyTitle: 'Kein passendes Werk',
  searchEmptyBody: 'Zu „{q}“ gibt es hier nichts. Versuch andere Wörter oder lösche die Suche.',
  searchEmptyAction: 'Suche löschen',
  searchEverywhere: 'Überall nach „{q}“ suchen',
  recentTitle: 'Zuletzt gesucht',
  recentClear: 'Löschen',
};
