/*
 * Thai labels for the market categories, keyed like the English texts; microapp is worded as
 * "recommended" and code as "developer".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'ทั้งหมด',
  microapp: 'แนะนำ',
  interactive: 'อินเทอร์แอกทีฟ',
  create: 'สร้างสรรค์',
  office: 'เพิ่มประสิทธิภาพ',
  code: 'นักพัฒนา',
  media: 'เสียงและวิดีโอ',
  business: 'ธุรกิจ',
};
