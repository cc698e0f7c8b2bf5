/*
 * Korean profile texts, shaped by the type of `PROFILE_TEXTS`.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_TEXTS } from './en';

export const profile: TextsOf<typeof PROFILE_TEXTS> = {
  identityTitle: '프로필',
  vipGet: 'VIP ›',
  openVipPlans: '멤버십 요금제 보기',
};
