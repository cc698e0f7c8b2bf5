/*
 * Vietnamese texts for searching within an explore channel, its empty state included.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * "Kết quả" has no plural form, so resultOne reads like resultSub with 1.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Tìm trong kênh này',
  emptyTitle: 'Không có kết quả trong kênh này',
  emptyBody: 'Không có gì khớp với “{q}”. Thử từ khác hoặc xóa tìm kiếm để xem toàn bộ kênh.',
  emptyAction: 'Xóa tìm kiếm',
  resultSub: '{count} kết quả',
  recentTitle: 'Gần đây',
  recentClear: 'Xóa',
  emptyAllContent: 'Tìm “{q}” trong mọi nội dung',
  resultOne: '1 kết quả',
};
