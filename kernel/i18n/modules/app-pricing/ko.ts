/*
 * Korean wording for the credits a seller earns.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PRICING_TEXTS } from './en';

/**
 * {pts} is written directly against 크레딧, so 50 gives 50크레딧.
 */
export const appPricing: TextsOf<typeof APP_PRICING_TEXTS> = {
  estimateShare: '판매 1건당 {pts}크레딧',
  activeShareRules:
    '• 누군가 1년 이용권을 살 때마다 {pts}크레딧\n• 앱 안에서 AI에 쓴 금액의 10%\n• 크레딧으로 작품을 만들거나 VIP 기간을 얻을 수 있어요',
};
