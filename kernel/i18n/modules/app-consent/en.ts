/*
 * Defines the English consent texts and, through their type, the shape that the translations
 * follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Placeholders depend on the kind of message: requests use {app}, typeStep uses {text}, tapStep
 * and useStep use {name}. A translation must repeat the same token.
 */
export const APP_CONSENT_TEXTS = defineTexts('appConsent', {
  microphone: '“{app}” wants to use the microphone',
  camera: '“{app}” wants to use the camera',
  location: '“{app}” wants to know where you are',
  clipboard: '“{app}” wants to read what you’ve copied',
  credits: '“{app}” wants to use your credits',
  onlyOnce: 'If you allow it, you won’t be asked again for this app.',
  allow: 'Allow',
  deny: 'Don’t allow',
  linkTask: 'Let a link use “{app}” for you?',
  typeStep: 'Type “{text}”',
  tapStep: 'Tap “{name}”',
  useStep: 'Use “{name}”',
  placeStep: 'Tap a spot on the page',
  notifications: '“{app}” wants to send you reminders',
  onTime: 'Get reminders on time?',
  onTimeWhy: 'Otherwise they may come up to an hour late. Allow it in the settings that open next.',
});
