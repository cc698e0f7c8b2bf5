/*
 * Indonesian labels for the market categories, keyed like the English texts; microapp reads as
 * "picks" rather than naming micro apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Semua',
  microapp: 'Pilihan',
  interactive: 'Interaktif',
  create: 'Kreasi',
  office: 'Produktivitas',
  code: 'Pengembang',
  media: 'Audio & video',
  business: 'Bisnis',
};
