import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Só neste dispositivo',
  deviceMarkA11y: 'Esta mensagem está salva só neste dispositivo',
  oversizeMark: 'Longa demais para sincronizar',
  oversizeMarkA11y: 'Esta mensagem é longa demais para sincronizar e fica neste dispositivo',
  turnMark: 'Só neste dispositivo',
  turnMarkA11y: 'Esta conversa está salva só neste dispositivo',
  turnMarkPartial: 'Em parte só neste dispositivo',
  turnMarkPartialA11y: 'Parte desta conversa está salva só neste dispositivo',
  offlineAnswer: 'Resposta offline',
  cutAnswer: 'Resposta incompleta',
  deviceAnswer: 'Resposta deste aparelho',
  unreached: 'Não foi possível falar com o assistente agora',
  signInFirst: 'Entre para perguntar ao assistente',
  tooManyQuestions: 'Muitas perguntas de uma vez. Tente de novo em instantes',
  topUp: 'Recarregar',
};
