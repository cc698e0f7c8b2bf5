/*
 * Vietnamese wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The bullets and \n breaks are part of the string, so the rules travel as one text.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Bạn nhận {pts} tín dụng mỗi lượt bán',
  activeShareRules:
    '• {pts} tín dụng cho bạn mỗi khi có người mua một năm\n• 10% số người dùng chi cho AI trong ứng dụng\n• Tín dụng dùng để sáng tạo hoặc đổi thời gian VIP',
};
