/*
 * Korean text for the credit price list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * Rates join digits and unit without a space, as in '10크레딧', and the unit stays unchanged for each
 * amount.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: '이용 요금',
  productionReady: '현재',
  pricingChat: '어시스턴트 답변',
  pricingChatRate: '1크레딧',
  pricingCot: '심층 사고 답변',
  pricingCotRate: '1크레딧',
  pricingCode: '코드 생성',
  pricingCodeRate: '12크레딧',
  pricingRefine: '앱 개선',
  pricingRefineRate: '10크레딧',
  pricingTip: '답변이 오지 않으면 크레딧이 차감되지 않아요.',
};
