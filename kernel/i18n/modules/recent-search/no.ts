/*
 * Supplies Norwegian messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * undoMissed reports a failed restore, clearMissed a failed clearing.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Siste søk er slettet',
  clearedThisRun: 'Slettet for nå – de kan komme tilbake etter omstart',
  clearMissed: 'Kunne ikke slette siste søk',
  undo: 'Angre',
  undoMissed: 'Kunne ikke hente dem tilbake',
};
