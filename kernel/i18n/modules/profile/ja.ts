/*
 * Japanese profile texts, held by type to the English keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_TEXTS } from './en';

export const profile: TextsOf<typeof PROFILE_TEXTS> = {
  identityTitle: 'プロフィール',
  vipGet: 'VIP ›',
  openVipPlans: '会員プランを見る',
};
