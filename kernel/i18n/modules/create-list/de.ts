/*
 * German wording for the list of works: failed loading, removing a star and undoing it, redoing a
 * row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * unreadBody reassures that the works still exist, so this state must not read like an empty list.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Deine Werke wurden noch nicht geladen',
  unreadBody: 'Sie sind alle noch da, nur diesmal kamen sie nicht an. Versuche es noch einmal.',
  unreadAction: 'Erneut laden',
  unstarFailed: 'Der Stern ließ sich nicht entfernen. Bitte versuche es noch einmal',
  unstarUndo: 'Rückgängig',
  unstarRestored: 'Wieder an seinem alten Platz',
  unstarRestoreFailed: 'Das Zurücklegen hat nicht geklappt. Bitte versuche es noch einmal',
  rowRetry: 'Neu starten',
  rowRetrying: 'Wird eingereiht',
  listMore: '{count} weitere anzeigen',
  listFold: 'Einklappen',
};
