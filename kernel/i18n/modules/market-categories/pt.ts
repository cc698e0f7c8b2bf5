/*
 * Portuguese labels for the market categories, keyed like the English texts; microapp is worded as
 * "highlights" and office as productivity.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_CATEGORIES_TEXTS } from './en';

export const marketCategories: TextsOf<typeof MARKET_CATEGORIES_TEXTS> = {
  all: 'Todos',
  microapp: 'Destaques',
  interactive: 'Interativos',
  create: 'Criação',
  office: 'Produtividade',
  code: 'Desenvolvimento',
  media: 'Áudio e vídeo',
  business: 'Negócios',
};
