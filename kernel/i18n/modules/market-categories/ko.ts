/*
 * Korean labels for the market categories, keyed like the English texts; microapp is shown as
 * "recommended".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: '전체',
  microapp: '추천',
  interactive: '인터랙티브',
  create: '창작',
  office: '생산성',
  code: '개발',
  media: '오디오·동영상',
  business: '비즈니스',
};
