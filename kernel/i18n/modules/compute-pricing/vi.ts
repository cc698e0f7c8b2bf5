/*
 * Vietnamese wording for the credit price list, typed against the English table without loading
 * that table at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * "tín dụng" does not inflect, so the rates 1, 10 and 12 differ in their number alone.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'Bảng giá',
  productionReady: 'Hiện hành',
  pricingChat: 'Câu trả lời của trợ lý',
  pricingChatRate: '1 tín dụng',
  pricingCot: 'Câu trả lời suy luận sâu',
  pricingCotRate: '1 tín dụng',
  pricingCode: 'Tạo mã',
  pricingCodeRate: '12 tín dụng',
  pricingRefine: 'Chỉnh sửa ứng dụng',
  pricingRefineRate: '10 tín dụng',
  pricingTip: 'Không nhận được câu trả lời thì không mất tín dụng.',
};
