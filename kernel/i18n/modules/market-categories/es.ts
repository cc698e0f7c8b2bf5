/*
 * Spanish names for the market categories.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

/**
 * Adjectives are feminine plural, as in Todas and Destacadas, so keep new ones in agreement.
 */
export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Todas',
  microapp: 'Destacadas',
  interactive: 'Interactivas',
  create: 'Creación',
  office: 'Productividad',
  code: 'Desarrollo',
  media: 'Audio y vídeo',
  business: 'Negocios',
};
