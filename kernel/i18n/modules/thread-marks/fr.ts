/*
 * French wording for the storage, sync and answer notes, typed from the English texts, which are
 * imported for their type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Participles agree with their noun: "enregistré" for "message", "enregistrée" for "discussion"
 * and "partie". The curly apostrophe in "L’assistant" does not end the single-quoted string, so it
 * needs no escape.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Sur cet appareil uniquement',
  deviceMarkA11y: 'Ce message est enregistré uniquement sur cet appareil',
  oversizeMark: 'Trop long pour être synchronisé',
  oversizeMarkA11y: 'Ce message est trop long pour être synchronisé et reste sur cet appareil',
  turnMark: 'Sur cet appareil uniquement',
  turnMarkA11y: 'Cette discussion est enregistrée uniquement sur cet appareil',
  turnMarkPartial: 'En partie sur cet appareil uniquement',
  turnMarkPartialA11y: 'Une partie de cette discussion est enregistrée uniquement sur cet appareil',
  offlineAnswer: 'Réponse hors ligne',
  cutAnswer: 'Réponse incomplète',
  deviceAnswer: 'Réponse de cet appareil',
  unreached: 'L’assistant est injoignable pour le moment',
  signInFirst: 'Connectez-vous pour interroger l’assistant',
  tooManyQuestions: 'Trop de questions à la fois. Réessayez dans un instant',
  topUp: 'Recharger',
};
