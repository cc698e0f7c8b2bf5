/*
 * Italian wording for the storage, sync and answer notes, typed from the English texts by a
 * type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Endings follow the noun: "salvato" and "lungo" go with "messaggio", "salvata" with "chat" and
 * "parte". Replacing one of these nouns means checking the words that agree with it.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Solo su questo dispositivo',
  deviceMarkA11y: 'Questo messaggio è salvato solo su questo dispositivo',
  oversizeMark: 'Troppo lungo da sincronizzare',
  oversizeMarkA11y:
    'Questo messaggio è troppo lungo da sincronizzare e resta su questo dispositivo',
  turnMark: 'Solo su questo dispositivo',
  turnMarkA11y: 'Questa chat è salvata solo su questo dispositivo',
  turnMarkPartial: 'In parte solo su questo dispositivo',
  turnMarkPartialA11y: 'Una parte di questa chat è salvata solo su questo dispositivo',
  offlineAnswer: 'Risposta offline',
  cutAnswer: 'Risposta incompleta',
  deviceAnswer: 'Risposta di questo dispositivo',
  unreached: 'Al momento l’assistente non è raggiungibile',
  signInFirst: 'Accedi per chiedere all’assistente',
  tooManyQuestions: 'Troppe domande insieme. Riprova tra un attimo',
  topUp: 'Ricarica',
};
