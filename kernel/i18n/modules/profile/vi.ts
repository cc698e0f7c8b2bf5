/*
 * Vietnamese profile texts, with keys fixed by the type of the English ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_TEXTS } from './en';

export const profile: TextsOf<typeof PROFILE_TEXTS> = {
  identityTitle: 'Hồ sơ của bạn',
  vipGet: 'VIP ›',
  openVipPlans: 'Xem các gói hội viên',
};
