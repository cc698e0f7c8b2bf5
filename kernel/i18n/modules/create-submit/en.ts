/*
 * English createSubmit messages, whose type the translated tables are checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const CREATE_SUBMIT_TEXTS = defineTexts('createSubmit', {
  split: 'Making {count} works at once',
  appQueued: 'Your app is being built',
});
