/*
 * Defines the English notes for messages, chats and answers under the name `threadMarks`, and the
 * other languages derive their type from this constant.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Changing a key here changes the type the translations are checked against. Translations export a
 * constant spelled like the name passed in.
 */
export const THREAD_MARKS_TEXTS = defineTexts('threadMarks', {
  deviceMark: 'On this device only',
  deviceMarkA11y: 'This message is kept on this device only',
  oversizeMark: 'Too long to sync',
  oversizeMarkA11y: 'This message is too long to sync and stays on this device',
  turnMark: 'On this device only',
  turnMarkA11y: 'This chat is kept on this device only',
  turnMarkPartial: 'Partly on this device only',
  turnMarkPartialA11y: 'Part of this chat is kept on this device only',
  offlineAnswer: 'Offline answer',
  cutAnswer: 'Incomplete answer',
  deviceAnswer: 'Answered on this device',
  unreached: 'The assistant can’t be reached right now',
  signInFirst: 'Sign in to ask the assistant',
  tooManyQuestions: 'Too many questions at once — try again in a moment',
  topUp: 'Top up',
});
