/*
 * Simplified Chinese wording for the credit price list, with each rate stored as finished text.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The tip names the same unit, "算力", as the rates, so rename it in both.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: '收费标准',
  productionReady: '现行',
  pricingChat: '助理回复',
  pricingChatRate: '1 算力',
  pricingCot: '深度思考回复',
  pricingCotRate: '1 算力',
  pricingCode: '代码生成',
  pricingCodeRate: '12 算力',
  pricingRefine: '改进应用',
  pricingRefineRate: '10 算力',
  pricingTip: '没有收到回复，不扣算力。',
};
