/*
 * Swedish labels for the market categories, keyed like the English texts; microapp is worded as
 * "selected" and office as productivity.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Alla',
  microapp: 'Utvalda',
  interactive: 'Interaktivt',
  create: 'Kreativt',
  office: 'Produktivitet',
  code: 'Utveckling',
  media: 'Ljud och video',
  business: 'Företag',
};
