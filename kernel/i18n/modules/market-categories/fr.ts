/*
 * French names for the market categories.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

/**
 * The microapp key reads À la une, so the visible label does not mirror the key.
 */
export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Toutes',
  microapp: 'À la une',
  interactive: 'Interactif',
  create: 'Création',
  office: 'Productivité',
  code: 'Développement',
  media: 'Audio et vidéo',
  business: 'Business',
};
