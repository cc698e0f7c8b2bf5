/*
 * Hindi profile texts; the type-only import loads no English at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_TEXTS } from './en';

export const profile: TextsOf<typeof PROFILE_TEXTS> = {
  identityTitle: 'आपकी प्रोफ़ाइल',
  vipGet: 'VIP ›',
  openVipPlans: 'सदस्यता प्लान देखें',
};
