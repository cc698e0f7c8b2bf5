/*
 * Arabic text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The noun form depends on the number, أرصدة after 10 but رصيدًا after 12, so changing a rate can
 * mean changing its noun too.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'كم يكلّف؟',
  productionReady: 'الحالي',
  pricingChat: 'رد المساعد',
  pricingChatRate: '1 رصيد',
  pricingCot: 'رد بتفكير عميق',
  pricingCotRate: '1 رصيد',
  pricingCode: 'إنشاء الكود',
  pricingCodeRate: '12 رصيدًا',
  pricingRefine: 'تحسين تطبيق',
  pricingRefineRate: '10 أرصدة',
  pricingTip: 'الرد الذي لا يصل لا يُخصم ثمنه.',
};
