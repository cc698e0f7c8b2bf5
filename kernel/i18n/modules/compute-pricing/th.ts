/*
 * Thai wording for the credit price list, covering two kinds of answer, code creation and app
 * improvement.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_PRICING_TEXTS } from './en';

/**
 * The unit "เครดิต" keeps one form after 1, 10 and 12, so a new rate changes the number alone.
 */
export const computePricing: TextsOf<typeof COMPUTE_PRICING_TEXTS> = {
  pricingTitle: 'ค่าใช้จ่าย',
  productionReady: 'ปัจจุบัน',
  pricingChat: 'คำตอบจากผู้ช่วย',
  pricingChatRate: '1 เครดิต',
  pricingCot: 'คำตอบแบบคิดเชิงลึก',
  pricingCotRate: '1 เครดิต',
  pricingCode: 'สร้างโค้ด',
  pricingCodeRate: '12 เครดิต',
  pricingRefine: 'ปรับปรุงแอป',
  pricingRefineRate: '10 เครดิต',
  pricingTip: 'ถ้าไม่ได้รับคำตอบ จะไม่หักเครดิต',
};
