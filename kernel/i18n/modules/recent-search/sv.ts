/*
 * Supplies Swedish messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * Rensade is plural for sökningar, and dem in undoMissed points to them too.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Senaste sökningar rensade',
  clearedThisRun: 'Rensade för tillfället – de kan komma tillbaka efter omstart',
  clearMissed: 'Det gick inte att rensa senaste sökningar',
  undo: 'Ångra',
  undoMissed: 'Det gick inte att återställa dem',
};
