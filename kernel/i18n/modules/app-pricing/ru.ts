import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'Вам {pts} кредитов с продажи',
  activeShareRules:
    '• {pts} кредитов вам за каждую покупку на год\n• 10 % того, что тратят в нём на ИИ\n• Кредиты можно тратить на создание или на время VIP',
};
