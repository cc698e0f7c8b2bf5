/*
 * Arabic names for the market categories.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

/**
 * The microapp key is shown as مختارة, a featured selection, not as a technical term.
 */
export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'الكل',
  microapp: 'مختارة',
  interactive: 'تفاعلية',
  create: 'إبداع',
  office: 'إنتاجية',
  code: 'تطوير',
  media: 'صوت وفيديو',
  business: 'أعمال',
};
