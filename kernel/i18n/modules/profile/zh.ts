/*
 * Simplified Chinese profile texts, typed after the English ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_TEXTS } from './en';

export const profile: TextsOf<typeof PROFILE_TEXTS> = {
  identityTitle: '个人资料',
  vipGet: 'VIP ›',
  openVipPlans: '查看会员套餐',
};
