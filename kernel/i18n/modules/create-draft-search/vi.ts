/*
 * Vietnamese wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * "Xóa tìm kiếm" clears the query; plain "Xóa" goes with the recent searches.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Tìm trong bản nháp',
  emptyTitle: 'Không có bản nháp nào khớp',
  emptyBody: 'Không có gì khớp với “{q}”. Hãy thử từ khác hoặc xóa tìm kiếm.',
  emptyAction: 'Xóa tìm kiếm',
  emptySearchAll: 'Tìm “{q}” ở mọi nơi',
  recentTitle: 'Tìm kiếm gần đây',
  recentClear: 'Xóa',
};
