/*
 * Indonesian wording for the list of works: failed loading, removing a star and undoing it,
 * redoing a row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * "Ulangi" redoes one row, while "Muat lagi" loads the list again; keep them distinct.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Karyamu belum termuat',
  unreadBody: 'Semuanya masih ada, hanya saja kali ini belum terambil. Coba lagi.',
  unreadAction: 'Muat lagi',
  unstarFailed: 'Bintang tidak bisa dilepas. Coba lagi',
  unstarUndo: 'Urungkan',
  unstarRestored: 'Kembali ke tempat semula',
  unstarRestoreFailed: 'Tidak bisa dikembalikan. Coba lagi',
  rowRetry: 'Ulangi',
  rowRetrying: 'Mengantre',
  listMore: 'Tampilkan {count} lagi',
  listFold: 'Ciutkan',
};
