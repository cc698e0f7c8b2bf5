/*
 * Spanish wording for the storage, sync and answer notes, typed from the English texts so that the
 * compiler compares the two.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Endings follow the noun: "guardado" goes with "mensaje" and "chat", but "guardada" with "una
 * parte" in `turnMarkPartialA11y`. Changing a noun means changing its participle too.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Solo en este dispositivo',
  deviceMarkA11y: 'Este mensaje solo está guardado en este dispositivo',
  oversizeMark: 'Demasiado largo para sincronizar',
  oversizeMarkA11y:
    'Este mensaje es demasiado largo para sincronizarse y se queda en este dispositivo',
  turnMark: 'Solo en este dispositivo',
  turnMarkA11y: 'Este chat solo está guardado en este dispositivo',
  turnMarkPartial: 'En parte solo en este dispositivo',
  turnMarkPartialA11y: 'Una parte de este chat solo está guardada en este dispositivo',
  offlineAnswer: 'Respuesta sin conexión',
  cutAnswer: 'Respuesta incompleta',
  deviceAnswer: 'Respuesta de este dispositivo',
  unreached: 'Ahora mismo no se puede contactar con el asistente',
  signInFirst: 'Inicia sesión para preguntar al asistente',
  tooManyQuestions: 'Demasiadas preguntas a la vez. Inténtalo en un momento',
  topUp: 'Recargar',
};
