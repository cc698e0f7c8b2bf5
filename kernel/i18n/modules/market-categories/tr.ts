/*
 * Turkish labels for the market categories, keyed like the English texts; microapp is worded as
 * "featured" and code as "developer".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Tümü',
  microapp: 'Öne çıkanlar',
  interactive: 'Etkileşimli',
  create: 'Yaratıcılık',
  office: 'Verimlilik',
  code: 'Geliştirici',
  media: 'Ses ve video',
  business: 'İş',
};
