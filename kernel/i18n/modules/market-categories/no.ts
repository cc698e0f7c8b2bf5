/*
 * Norwegian labels for the market categories, keyed like the English texts; microapp is worded as
 * "selected" and office as productivity.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Alle',
  microapp: 'Utvalgte',
  interactive: 'Interaktivt',
  create: 'Kreativt',
  office: 'Produktivitet',
  code: 'Utvikling',
  media: 'Lyd og video',
  business: 'Bedrift',
};
