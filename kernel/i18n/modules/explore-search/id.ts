/*
 * Indonesian texts for searching within an explore channel and for finding nothing there.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * "Hasil" doesn't change with number, so "5 hasil" and "1 hasil" follow one pattern.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Cari di kanal ini',
  emptyTitle: 'Tidak ada yang cocok di kanal ini',
  emptyBody:
    'Tidak ada yang cocok dengan “{q}”. Coba kata lain atau hapus pencarian untuk melihat seluruh kanal.',
  emptyAction: 'Hapus pencarian',
  resultSub: '{count} hasil',
  recentTitle: 'Terbaru',
  recentClear: 'Hapus',
  emptyAllContent: 'Cari “{q}” di semua konten',
  resultOne: '1 hasil',
};
