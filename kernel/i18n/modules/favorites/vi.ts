/*
 * Vietnamese wording for a searchable favourites view, with messages for searches without a match
 * and for empty lists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * emptyTitle speaks of "this word" without {q}, and the body beneath quotes it; so the title needs
 * no filling in, unlike emptyBody and emptySearchAll.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Tìm trong mục yêu thích',
  emptyTitle: 'Không có gì khớp với từ này',
  emptyBody: 'Ở đây không có gì khớp với “{q}”. Hãy thử từ khác hoặc xóa tìm kiếm để xem tất cả.',
  emptyAction: 'Xóa tìm kiếm',
  emptySearchAll: 'Tìm “{q}” ở mọi nơi',
  recentTitle: 'Gần đây',
  recentClear: 'Xóa',
  goDiscover: 'Đến “Khám phá”',
  starsEmptyTitle: 'Chưa lưu gì',
  starsEmptyBody: 'Ứng dụng và tác phẩm bạn lưu sẽ hiện ở đây.',
  recentEmptyTitle: 'Chưa mở ứng dụng nào',
  recentEmptyBody: 'Ứng dụng bạn mở sẽ hiện ở đây.',
  backToStars: 'Xem mục yêu thích',
  worksEmptyTitle: 'Chưa có tác phẩm yêu thích',
  worksEmptyBody: 'Thêm một tác phẩm vào mục yêu thích, tác phẩm đó sẽ hiện ở đây.',
  goWorks: 'Xem tác phẩm của bạn',
  onlyOwnWorks: 'Hiện bạn mới chỉ lưu tác phẩm của mình',
};
