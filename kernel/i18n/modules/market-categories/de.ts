/*
 * German names for the market categories.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

/**
 * The microapp key reads Empfohlen, so the visible label does not mirror the key.
 */
export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Alle',
  microapp: 'Empfohlen',
  interactive: 'Interaktiv',
  create: 'Kreativ',
  office: 'Produktivität',
  code: 'Entwicklung',
  media: 'Audio & Video',
  business: 'Business',
};
