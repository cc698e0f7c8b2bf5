/*
 * Thai wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * Spaces around {pts} set the number off from the unspaced Thai text.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'คุณได้ {pts} เครดิตต่อการขาย',
  activeShareRules:
    '• คุณได้ {pts} เครดิตทุกครั้งที่มีคนซื้อหนึ่งปี\n• 10% ของที่ผู้ใช้จ่ายกับ AI ในแอป\n• ใช้เครดิตสร้างผลงานหรือแลกเวลา VIP ได้',
};
