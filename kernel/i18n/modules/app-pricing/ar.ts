/*
 * Arabic wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * The \n escapes separate three bullets in one string; {pts} appears in both texts.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: 'يُضاف {pts} إلى رصيدك مع كل عملية بيع',
  activeShareRules:
    '• يُضاف {pts} إلى رصيدك كلما اشتراه أحد لمدة سنة\n• 10% مما ينفقه المستخدمون فيه على الذكاء الاصطناعي\n• استخدم الرصيد للإنشاء أو استبدله بعضوية VIP',
};
