/*
 * Adds test-account labels to the sign-in texts.
 */
import { EN } from '@/kernel/i18n/english/auth';

/**
 * The spread comes first, so a key repeated below it replaces the one from EN.
 */
export const enAuth = {
  ...EN,
  testAccountQuickFill: 'Quick fill for testing & isolation:',
  testAccountOne: 'Account 1 (demo1)',
  testAccountTwo: 'Account 2 (demo2)',
};
