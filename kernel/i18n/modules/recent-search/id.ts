/*
 * Supplies Indonesian messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * "Untuk sementara" marks the clearing as temporary, which sets clearedThisRun apart from cleared.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Pencarian terakhir dihapus',
  clearedThisRun: 'Dihapus untuk sementara, bisa muncul lagi setelah dimulai ulang',
  clearMissed: 'Pencarian terakhir tidak dapat dihapus',
  undo: 'Urungkan',
  undoMissed: 'Tidak dapat dikembalikan',
};
