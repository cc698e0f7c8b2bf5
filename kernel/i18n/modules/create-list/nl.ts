/*
 * Dutch wording for the create list, checked against the type of the English table, which is
 * imported for its type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * Keep {count} spelled exactly so when rewording listMore; 5 gives "Nog 5 tonen".
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Je werken zijn nog niet geladen',
  unreadBody: 'Ze zijn er allemaal nog, het ophalen lukte deze keer niet. Probeer het opnieuw.',
  unreadAction: 'Opnieuw laden',
  unstarFailed: 'De ster kon niet worden verwijderd. Probeer het opnieuw',
  unstarUndo: 'Ongedaan maken',
  unstarRestored: 'Terug op de oude plek',
  unstarRestoreFailed: 'Terugzetten lukte niet. Probeer het opnieuw',
  rowRetry: 'Opnieuw maken',
  rowRetrying: 'In de wachtrij',
  listMore: 'Nog {count} tonen',
  listFold: 'Inklappen',
};
