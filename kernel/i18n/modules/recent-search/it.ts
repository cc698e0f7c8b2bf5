/*
 * Supplies Italian messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * Cancellate and the ending of ripristinarle are feminine plural, referring to ricerche.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Ricerche recenti cancellate',
  clearedThisRun: 'Cancellate per ora: potrebbero tornare al riavvio',
  clearMissed: 'Impossibile cancellare le ricerche recenti',
  undo: 'Annulla',
  undoMissed: 'Impossibile ripristinarle',
};
