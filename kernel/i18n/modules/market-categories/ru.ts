/*
 * Russian labels for the market categories, keyed like the English texts; microapp is worded as
 * "we recommend" and office as productivity.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Все',
  microapp: 'Рекомендуем',
  interactive: 'Интерактив',
  create: 'Творчество',
  office: 'Продуктивность',
  code: 'Разработка',
  media: 'Аудио и видео',
  business: 'Бизнес',
};
