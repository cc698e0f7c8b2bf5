/*
 * Supplies German messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * clearedThisRun must keep its warning that the searches may return after a restart.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Letzte Suchen gelöscht',
  clearedThisRun: 'Vorerst gelöscht – nach einem Neustart können sie wieder da sein',
  clearMissed: 'Letzte Suchen konnten nicht gelöscht werden',
  undo: 'Rückgängig',
  undoMissed: 'Wiederherstellen hat nicht geklappt',
};
