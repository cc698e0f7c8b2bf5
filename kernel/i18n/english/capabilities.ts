/*
 * Plain English texts for check-ins, notes, reminders, identity prompts and failures, none of
 * which takes a value.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * `describeImage` is a request to be carried out and not a label, so a translation has to stay a
 * full instruction. A server failure and a missing connection have separate texts because they ask
 * different things of the person.
 */
export const CAPABILITIES_TEXTS = defineTexts('capabilities', {
  habitAlreadyDone: 'You’ve already checked in today',
  habitCheckinSuccess: 'Checked in',
  focusSuccess: 'Focus time recorded',
  taskSuccess: 'Task done',
  noteFailed: 'Couldn’t save the note to the cloud',
  noteSynced: 'Note saved to the cloud',
  confirm: 'OK',
  cancel: 'Cancel',
  pleaseSelect: 'Choose an option',
  biometricPrompt: 'Confirm it’s you',
  biometricFallback: 'Use screen lock',
  signInRequired: 'Sign in to continue',
  actionSubmitFailed: 'Couldn’t send that. Please try again.',
  serverFormatError: 'Something went wrong on our side. Try again later.',
  networkNotConnected: 'You’re offline. Check your connection.',
  noteTitle: 'Quick Note',
  describeImage:
    'Please analyze and describe the key information, subjects, and scene in this image in detail.',
  alarms: 'Reminders',
  silentAlarms: 'Silent reminders',
  saveImage: 'Save image',
});
