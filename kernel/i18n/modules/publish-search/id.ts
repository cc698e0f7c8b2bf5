/*
 * Indonesian texts for searching one's own publications, in the informal `kamu` form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * Keep `{q}` exactly as it is in `emptyBody` and `emptySearchAll`: it is the place of the searched
 * words, not a word to translate.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Cari di karya yang kamu publikasikan',
  emptyTitle: 'Tidak ada yang cocok di sini',
  emptyBody:
    'Tidak ada karya yang kamu publikasikan yang cocok dengan “{q}”. Coba kata lain, atau hapus pencarian untuk melihat semuanya.',
  emptyAction: 'Hapus pencarian',
  emptySearchAll: 'Cari “{q}” di mana saja',
  recentTitle: 'Terbaru',
  recentClear: 'Hapus',
  all: 'Semua',
  queued: 'Segera tayang',
  live: 'Dipublikasikan',
  shelved: 'Diturunkan',
  refresh: 'Segarkan',
  refreshing: 'Menyegarkan',
};
