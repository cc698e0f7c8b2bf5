/*
 * Dutch labels for the market categories, keyed like the English texts; office is worded as
 * productivity and microapp as "highlighted".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Alle',
  microapp: 'Uitgelicht',
  interactive: 'Interactief',
  create: 'Creatief',
  office: 'Productiviteit',
  code: 'Ontwikkeling',
  media: 'Audio en video',
  business: 'Zakelijk',
};
