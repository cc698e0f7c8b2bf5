/*
 * Supplies Spanish messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * Borradas is feminine plural to agree with búsquedas, which clearedThisRun leaves unsaid.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Búsquedas recientes borradas',
  clearedThisRun: 'Borradas por ahora; podrían volver al reiniciar',
  clearMissed: 'No se pudieron borrar las búsquedas recientes',
  undo: 'Deshacer',
  undoMissed: 'No se pudieron recuperar',
};
