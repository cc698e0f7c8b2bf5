/*
 * Hindi names for the market categories.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

/**
 * Several labels are English loanwords in Devanagari, while microapp reads चुनिंदा, meaning
 * selected.
 */
export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'सभी',
  microapp: 'चुनिंदा',
  interactive: 'इंटरैक्टिव',
  create: 'क्रिएटिव',
  office: 'प्रोडक्टिविटी',
  code: 'डेवलपर',
  media: 'ऑडियो और वीडियो',
  business: 'बिज़नेस',
};
