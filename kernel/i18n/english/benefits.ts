/*
 * Plain membership texts that word a first failed check of the tier differently from a failed
 * retry.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const BENEFITS_TEXTS = defineTexts('benefits', {
  title: 'Membership benefits',
  tierPending: 'Checking which tier you are on',
  tierUnreached: 'Could not confirm which tier you are on',
  tierRetryUnreached: 'Still could not confirm your tier — try again in a moment',
});
