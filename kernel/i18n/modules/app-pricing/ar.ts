import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'لك {pts} رصيد عن كل عملية بيع',
  activeShareRules:
    '• {pts} رصيد لك كلما اشتراه أحد لمدة سنة\n• 10% مما ينفقه المستخدمون فيه على الذكاء الاصطناعي\n• استخدم الرصيد للإنشاء أو لوقت VIP',
};
