/*
 * Traditional Chinese wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * Credits are called 算力 here, and VIP time 會員天數.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: '每賣出一份得 {pts} 算力',
  activeShareRules:
    '• 每有人購買一年，你得 {pts} 算力\n• 使用者在應用程式內 AI 消費的 10% 歸你\n• 算力可用於創作或兌換會員天數',
};
