/*
 * Indonesian wording for the works history: state labels, the end-of-list line, and a search with
 * its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "karya" has the same form for one or many, so {count} can sit directly before it.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Semua',
  running: 'Diproses',
  done: 'Selesai',
  failed: 'Tidak selesai',
  allLoaded: 'Semua {count} karya ditampilkan',
  searchPlaceholder: 'Cari karyamu',
  searchEmptyTitle: 'Tidak ada karya yang cocok',
  searchEmptyBody: 'Tidak ada yang cocok dengan “{q}”. Coba kata lain atau hapus pencarian.',
  searchEmptyAction: 'Hapus pencarian',
  searchEverywhere: 'Cari “{q}” di mana saja',
  recentTitle: 'Pencarian terakhir',
  recentClear: 'Hapus',
};
