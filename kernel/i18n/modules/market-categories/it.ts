/*
 * Italian labels for the market categories, keyed like the English texts; microapp is shown as
 * "featured", not as a micro app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Tutte',
  microapp: 'In evidenza',
  interactive: 'Interattive',
  create: 'Creatività',
  office: 'Produttività',
  code: 'Sviluppo',
  media: 'Audio e video',
  business: 'Business',
};
