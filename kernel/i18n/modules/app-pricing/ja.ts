/*
 * Japanese wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * {pts} joins クレジット without a space: 50 gives 50クレジット.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: '1件の販売で{pts}クレジット',
  activeShareRules:
    '• 1年分が売れるたびに{pts}クレジット\n• アプリ内の AI 利用額の10%\n• クレジットは作品作りや VIP 期間に使えます',
};
