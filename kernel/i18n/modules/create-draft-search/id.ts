/*
 * Indonesian wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * "Hapus pencarian" clears the current query, while the shorter "Hapus" belongs to the recent
 * list.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Cari drafmu',
  emptyTitle: 'Tidak ada draf yang cocok',
  emptyBody: 'Tidak ada yang cocok dengan “{q}”. Coba kata lain atau hapus pencarian.',
  emptyAction: 'Hapus pencarian',
  emptySearchAll: 'Cari “{q}” di mana saja',
  recentTitle: 'Pencarian terakhir',
  recentClear: 'Hapus',
};
