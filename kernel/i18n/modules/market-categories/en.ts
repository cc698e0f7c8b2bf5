/*
 * Defines the English market category names, whose type the locale files build on.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const MARKET_CATEGORIES_TEXTS = defineTexts('marketCategories', {
  all: 'All',
  microapp: 'Featured',
  interactive: 'Interactive',
  create: 'Creation',
  office: 'Productivity',
  code: 'Developer',
  media: 'Audio & Video',
  business: 'Global Business',
});
