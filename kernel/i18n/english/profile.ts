import { defineTexts } from '@/kernel/i18n/define-texts';

export const PROFILE_TEXTS = defineTexts('profile', {
  identityTitle: 'Your profile',
  // Short enough for the header of a small phone, and read alike everywhere.
  vipGet: 'VIP ›',
  openVipPlans: 'See membership plans',
});
