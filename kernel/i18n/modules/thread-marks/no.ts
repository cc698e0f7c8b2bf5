/*
 * Norwegian wording for the storage, sync and answer notes, typed from the English texts through a
 * type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `turnMark` covers a chat kept wholly on the device and `turnMarkPartial` one kept there in part;
 * "Delvis" is what separates the two short marks, so it must not be dropped.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Bare på denne enheten',
  deviceMarkA11y: 'Meldingen er bare lagret på denne enheten',
  oversizeMark: 'For lang til å synkroniseres',
  oversizeMarkA11y: 'Meldingen er for lang til å synkroniseres og blir på denne enheten',
  turnMark: 'Bare på denne enheten',
  turnMarkA11y: 'Chatten er bare lagret på denne enheten',
  turnMarkPartial: 'Delvis bare på denne enheten',
  turnMarkPartialA11y: 'En del av chatten er bare lagret på denne enheten',
  offlineAnswer: 'Svar uten nett',
  cutAnswer: 'Ufullstendig svar',
  deviceAnswer: 'Besvart på denne enheten',
  unreached: 'Assistenten kan ikke nås akkurat nå',
  signInFirst: 'Logg inn for å spørre assistenten',
  tooManyQuestions: 'For mange spørsmål på én gang. Prøv igjen om litt',
  topUp: 'Fyll på',
};
