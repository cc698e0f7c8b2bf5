/*
 * Turkish sign-in prompt, worded the same as the tr entry in AUTH_GUARD_DICT.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SIGN_IN_TEXTS } from './en';

export const signIn: TextsOf<typeof SIGN_IN_TEXTS> = {
  signInRequired: 'Devam etmek için giriş yap',
};
