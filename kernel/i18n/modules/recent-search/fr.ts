/*
 * Supplies French messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * Effacées and elles agree with recherches, though clearedThisRun never names the noun.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Recherches récentes effacées',
  clearedThisRun: 'Effacées pour l’instant, elles peuvent revenir au redémarrage',
  clearMissed: 'Impossible d’effacer les recherches récentes',
  undo: 'Annuler',
  undoMissed: 'Impossible de les rétablir',
};
