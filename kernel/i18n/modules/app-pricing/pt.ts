/*
 * Portuguese wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * “Dele” is masculine to agree with “app”, which the rules leave for the context to name.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Você ganha {pts} créditos por venda',
  activeShareRules:
    '• {pts} créditos para você sempre que alguém compra um ano\n• 10% do que os usuários gastam com IA dentro dele\n• Os créditos servem para criar ou para ganhar tempo VIP',
};
