/*
 * Supplies Russian messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * "Пока" limits the success to now, since the searches may return.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Недавние запросы удалены',
  clearedThisRun: 'Пока удалены, но могут вернуться после перезапуска',
  clearMissed: 'Не удалось удалить недавние запросы',
  undo: 'Отменить',
  undoMissed: 'Не удалось вернуть запросы',
};
