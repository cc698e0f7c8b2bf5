/*
 * Swedish wording for the storage, sync and answer notes, typed from the English texts, with no
 * runtime import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `oversizeMark` uses neuter "långt" because it refers to "meddelandet", even though the short
 * mark leaves that noun out. `oversizeMarkA11y` spells the noun out and adds that the message
 * stays here.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Bara på den här enheten',
  deviceMarkA11y: 'Meddelandet finns bara på den här enheten',
  oversizeMark: 'För långt för att synkas',
  oversizeMarkA11y: 'Meddelandet är för långt för att synkas och stannar på den här enheten',
  turnMark: 'Bara på den här enheten',
  turnMarkA11y: 'Chatten finns bara på den här enheten',
  turnMarkPartial: 'Delvis bara på den här enheten',
  turnMarkPartialA11y: 'En del av chatten finns bara på den här enheten',
  offlineAnswer: 'Offlinesvar',
  cutAnswer: 'Ofullständigt svar',
  deviceAnswer: 'Besvarat på den här enheten',
  unreached: 'Assistenten går inte att nå just nu',
  signInFirst: 'Logga in för att fråga assistenten',
  tooManyQuestions: 'För många frågor på en gång. Försök igen om en stund',
  topUp: 'Ladda på',
};
