/*
 * Lays the labels of the test accounts over the module's English sign-in texts.
 */
import { EN } from '@/kernel/i18n/modules/auth/en';

export const enAuth = {
  ...EN,
  testAccountQuickFill: 'Quick fill for testing & isolation:',
  testAccountOne: 'Account 1 (demo1)',
  testAccountTwo: 'Account 2 (demo2)',
};
