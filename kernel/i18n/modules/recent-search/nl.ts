/*
 * Supplies Dutch messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * "Voorlopig" carries the difference from cleared: the searches are gone now but may return.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Recente zoekopdrachten gewist',
  clearedThisRun: 'Voorlopig gewist – na opnieuw opstarten kunnen ze terugkomen',
  clearMissed: 'Recente zoekopdrachten wissen is niet gelukt',
  undo: 'Ongedaan maken',
  undoMissed: 'Terugzetten is niet gelukt',
};
