/*
 * Supplies Turkish messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * "Şimdilik" keeps clearedThisRun from promising a lasting clear.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Son aramalar temizlendi',
  clearedThisRun: 'Şimdilik temizlendi, yeniden başlatınca geri gelebilir',
  clearMissed: 'Son aramalar temizlenemedi',
  undo: 'Geri al',
  undoMissed: 'Geri getirilemedi',
};
