/*
 * Indonesian wording for a searchable favourites view, with messages for fruitless searches and
 * for empty lists, using the informal "kamu".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * Three kinds of emptiness have their own texts: nothing matches {q} (empty), nothing saved or
 * opened yet (starsEmpty, recentEmpty), and no favourite works (worksEmpty).
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Cari di favoritmu',
  emptyTitle: 'Tidak ada yang cocok dengan kata itu',
  emptyBody:
    'Tidak ada yang cocok dengan “{q}” di sini. Coba kata lain, atau hapus pencarian untuk melihat semuanya.',
  emptyAction: 'Hapus pencarian',
  emptySearchAll: 'Cari “{q}” di mana saja',
  recentTitle: 'Terbaru',
  recentClear: 'Hapus',
  goDiscover: 'Buka “Jelajahi”',
  starsEmptyTitle: 'Belum ada yang disimpan',
  starsEmptyBody: 'Aplikasi dan karya yang kamu simpan muncul di sini.',
  recentEmptyTitle: 'Belum ada aplikasi yang dibuka',
  recentEmptyBody: 'Aplikasi yang kamu buka muncul di sini.',
  backToStars: 'Lihat favorit',
  worksEmptyTitle: 'Belum ada karya favorit',
  worksEmptyBody: 'Tambahkan karya ke favoritmu dan karya itu akan muncul di sini.',
  goWorks: 'Lihat karyamu',
  onlyOwnWorks: 'Sejauh ini kamu baru menyimpan karyamu sendiri',
};
