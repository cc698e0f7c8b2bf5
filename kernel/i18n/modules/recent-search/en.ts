/*
 * Defines the English messages for clearing recent searches and undoing it, including failures;
 * the locale texts take their type from here.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const RECENT_SEARCH_TEXTS = defineTexts('recentSearch', {
  cleared: 'Recent searches cleared',
  // The device did not keep the clearing.
  clearedThisRun: 'Cleared for now — they may come back after a restart',
  clearMissed: 'Couldn’t clear your recent searches',
  undo: 'Undo',
  undoMissed: 'Couldn’t bring them back',
});
