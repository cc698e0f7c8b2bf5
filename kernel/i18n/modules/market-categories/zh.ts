/*
 * Simplified Chinese labels for the market categories, keyed like the English texts; microapp is
 * worded as "selected picks".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: '全部',
  microapp: '精选',
  interactive: '互动',
  create: '创作',
  office: '效率',
  code: '开发',
  media: '影音',
  business: '商业',
};
