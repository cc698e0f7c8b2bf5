/*
 * Vietnamese wording for the works history: state labels, the end-of-list line, and a search with
 * its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "tác phẩm" does not change with the number, so {count} fits before it at any value.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Tất cả',
  running: 'Đang thực hiện',
  done: 'Đã xong',
  failed: 'Chưa hoàn thành',
  allLoaded: 'Đã hiển thị tất cả {count} tác phẩm',
  searchPlaceholder: 'Tìm trong tác phẩm của bạn',
  searchEmptyTitle: 'Không có tác phẩm nào phù hợp',
  searchEmptyBody: 'Không có gì khớp với “{q}”. Hãy thử từ khác hoặc xóa tìm kiếm.',
  searchEmptyAction: 'Xóa tìm kiếm',
  searchEverywhere: 'Tìm “{q}” ở mọi nơi',
  recentTitle: 'Tìm kiếm gần đây',
  recentClear: 'Xóa',
};
