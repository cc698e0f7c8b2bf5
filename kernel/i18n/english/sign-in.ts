/*
 * Holds the one prompt shown where an action needs an account.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const SIGN_IN_TEXTS = defineTexts('signIn', {
  signInRequired: 'Sign in to continue',
});
