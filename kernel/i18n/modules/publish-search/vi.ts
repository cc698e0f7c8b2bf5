/*
 * Supplies the Vietnamese wording for searching one's own publications, including empty results,
 * recent searches and publication states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * emptyBody and emptySearchAll both carry {q}; translating or dropping the marker would lose the
 * query from the sentence.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Tìm trong các tác phẩm đã đăng',
  emptyTitle: 'Không có gì phù hợp ở đây',
  emptyBody:
    'Không có tác phẩm nào bạn đã đăng khớp với “{q}”. Hãy thử từ khác hoặc xóa tìm kiếm để xem tất cả.',
  emptyAction: 'Xóa tìm kiếm',
  emptySearchAll: 'Tìm “{q}” ở mọi nơi',
  recentTitle: 'Gần đây',
  recentClear: 'Xóa',
  all: 'Tất cả',
  queued: 'Sắp hiển thị',
  live: 'Đã đăng',
  shelved: 'Đã gỡ xuống',
  refresh: 'Làm mới',
  refreshing: 'Đang làm mới',
};
