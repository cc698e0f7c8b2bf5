/*
 * Japanese labels for the market categories, keyed like the English texts; microapp is shown as
 * "featured".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'すべて',
  microapp: '注目',
  interactive: 'インタラクティブ',
  create: '創作',
  office: '仕事効率化',
  code: '開発',
  media: '音楽・動画',
  business: 'ビジネス',
};
