/*
 * Supplies the English messages for a daily check-in that failed or was already made.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const CHECKIN_STORE_TEXTS = defineTexts('checkinStore', {
  cloudRequired: 'Couldn’t check you in. Check your connection and try again.',
  alreadyCheckedOther: 'You’ve already checked in today, perhaps on another device',
});
