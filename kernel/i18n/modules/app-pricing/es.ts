/*
 * Spanish wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * “Ella” refers to the app, which these rules do not name, so the context has to.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Ganas {pts} créditos por venta',
  activeShareRules:
    '• {pts} créditos para ti cada vez que alguien compra un año\n• El 10 % de lo que sus usuarios gasten en IA dentro de ella\n• Los créditos sirven para crear o para conseguir tiempo VIP',
};
