/*
 * Simplified Chinese wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * Credits are called 算力 here, and VIP time 会员时长.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: '每卖出一份得 {pts} 算力',
  activeShareRules:
    '• 每有人购买一年，你得 {pts} 算力\n• 用户在应用内 AI 消费的 10% 归你\n• 算力可用于创作或兑换会员时长',
};
