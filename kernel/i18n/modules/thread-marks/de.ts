/*
 * German wording for the notes on messages, chats and assistant answers, typed from the English
 * texts through a type-only import that leaves no runtime load of `en`.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * The reader is addressed informally ("Melde dich an", "versuche es"), so new strings should keep
 * that tone. `oversizeMarkA11y` adds that the message stays on the device.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Nur auf diesem Gerät',
  deviceMarkA11y: 'Diese Nachricht ist nur auf diesem Gerät gespeichert',
  oversizeMark: 'Zu lang zum Synchronisieren',
  oversizeMarkA11y: 'Diese Nachricht ist zu lang zum Synchronisieren und bleibt auf diesem Gerät',
  turnMark: 'Nur auf diesem Gerät',
  turnMarkA11y: 'Dieser Chat ist nur auf diesem Gerät gespeichert',
  turnMarkPartial: 'Teilweise nur auf diesem Gerät',
  turnMarkPartialA11y: 'Ein Teil dieses Chats ist nur auf diesem Gerät gespeichert',
  offlineAnswer: 'Offline-Antwort',
  cutAnswer: 'Unvollständige Antwort',
  deviceAnswer: 'Auf diesem Gerät beantwortet',
  unreached: 'Der Assistent ist gerade nicht erreichbar',
  signInFirst: 'Melde dich an, um den Assistenten zu fragen',
  tooManyQuestions: 'Zu viele Fragen auf einmal – versuche es gleich noch einmal',
  topUp: 'Aufladen',
};
