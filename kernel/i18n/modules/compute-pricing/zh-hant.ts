/*
 * Traditional Chinese wording for the credit price list, including the note that a missing reply
 * costs nothing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The unit is "算力" in the rates and the tip; keep them the same.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: '收費標準',
  productionReady: '現行',
  pricingChat: '助理回覆',
  pricingChatRate: '1 算力',
  pricingCot: '深度思考回覆',
  pricingCotRate: '1 算力',
  pricingCode: '程式碼生成',
  pricingCodeRate: '12 算力',
  pricingRefine: '改進應用程式',
  pricingRefineRate: '10 算力',
  pricingTip: '沒有收到回覆，就不扣算力。',
};
