/*
 * Russian wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * {pts} follows a colon so that кредиты need not change its ending with the number.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Кредиты с каждой продажи: {pts}',
  activeShareRules:
    '• За каждую покупку на год вы получаете кредиты: {pts}\n• 10 % того, что тратят в нём на ИИ\n• Кредиты можно тратить на создание или обменять на VIP',
};
