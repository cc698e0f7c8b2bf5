/*
 * Brazilian-style Portuguese wording for the storage, sync and answer notes, typed from the
 * English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Gender follows the noun: "salva" and "longa" agree with "mensagem", "salvo" with "chat", and
 * "salva" again with "parte". Swapping "chat" for a feminine noun would change its participle.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Só neste aparelho',
  deviceMarkA11y: 'Esta mensagem está salva só neste aparelho',
  oversizeMark: 'Longa demais para sincronizar',
  oversizeMarkA11y: 'Esta mensagem é longa demais para sincronizar e fica neste aparelho',
  turnMark: 'Só neste aparelho',
  turnMarkA11y: 'Este chat está salvo só neste aparelho',
  turnMarkPartial: 'Em parte só neste aparelho',
  turnMarkPartialA11y: 'Parte deste chat está salva só neste aparelho',
  offlineAnswer: 'Resposta offline',
  cutAnswer: 'Resposta incompleta',
  deviceAnswer: 'Resposta deste aparelho',
  unreached: 'Não foi possível falar com o assistente agora',
  signInFirst: 'Entre para perguntar ao assistente',
  tooManyQuestions: 'Muitas perguntas de uma vez. Tente de novo em instantes',
  topUp: 'Recarregar',
};
