/*
 * Vietnamese labels for the market categories, keyed like the English texts; microapp is worded as
 * "featured" and code as programming.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Tất cả',
  microapp: 'Nổi bật',
  interactive: 'Tương tác',
  create: 'Sáng tạo',
  office: 'Năng suất',
  code: 'Lập trình',
  media: 'Âm thanh và video',
  business: 'Kinh doanh',
};
