/*
 * Swedish wording for the create list; the type-only import means the English module is not loaded
 * from here at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * listMore puts {count} mid-sentence, so 5 gives "Visa 5 till".
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Dina verk har inte lästs in än',
  unreadBody: 'Alla finns kvar, de kunde bara inte hämtas den här gången. Försök igen.',
  unreadAction: 'Läs in igen',
  unstarFailed: 'Stjärnan gick inte att ta bort. Försök igen',
  unstarUndo: 'Ångra',
  unstarRestored: 'Tillbaka på sin plats',
  unstarRestoreFailed: 'Det gick inte att lägga tillbaka. Försök igen',
  rowRetry: 'Gör om',
  rowRetrying: 'Köas',
  listMore: 'Visa {count} till',
  listFold: 'Visa färre',
};
