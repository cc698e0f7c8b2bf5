/*
 * Norwegian wording for the create list, from a failed load to undoing a removed star and retrying
 * a row.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * unreadBody says the works still exist, so a failed fetch is not read as lost data.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Verkene dine er ikke lastet inn ennå',
  unreadBody: 'Alle er der fortsatt, de kunne bare ikke hentes denne gangen. Prøv igjen.',
  unreadAction: 'Last inn på nytt',
  unstarFailed: 'Stjernen lot seg ikke fjerne. Prøv igjen',
  unstarUndo: 'Angre',
  unstarRestored: 'Tilbake på sin gamle plass',
  unstarRestoreFailed: 'Kunne ikke legge det tilbake. Prøv igjen',
  rowRetry: 'Lag på nytt',
  rowRetrying: 'Settes i kø',
  listMore: 'Vis {count} til',
  listFold: 'Vis færre',
};
