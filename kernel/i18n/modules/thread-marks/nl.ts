/*
 * Dutch wording for the storage, sync and answer notes, typed from the English texts, which this
 * module does not load at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * The `A11y` strings separate the two scopes that the short marks leave open: "Dit bericht" for a
 * message, "Deze chat" for a chat, "Een deel van deze chat" for part of one.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Alleen op dit apparaat',
  deviceMarkA11y: 'Dit bericht is alleen op dit apparaat opgeslagen',
  oversizeMark: 'Te lang om te synchroniseren',
  oversizeMarkA11y: 'Dit bericht is te lang om te synchroniseren en blijft op dit apparaat',
  turnMark: 'Alleen op dit apparaat',
  turnMarkA11y: 'Deze chat is alleen op dit apparaat opgeslagen',
  turnMarkPartial: 'Deels alleen op dit apparaat',
  turnMarkPartialA11y: 'Een deel van deze chat is alleen op dit apparaat opgeslagen',
  offlineAnswer: 'Offline antwoord',
  cutAnswer: 'Onvolledig antwoord',
  deviceAnswer: 'Beantwoord op dit apparaat',
  unreached: 'De assistent is nu niet bereikbaar',
  signInFirst: 'Log in om de assistent iets te vragen',
  tooManyQuestions: 'Te veel vragen tegelijk. Probeer het zo nog eens',
  topUp: 'Opwaarderen',
};
