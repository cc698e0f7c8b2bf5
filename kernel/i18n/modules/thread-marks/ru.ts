/*
 * Russian wording for the storage, sync and answer notes, typed from the English texts by a
 * type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Participles agree with their noun: "сохранено" with "сообщение", "сохранён" with "чат",
 * "сохранена" with "часть". `oversizeMark` is neuter too, as it silently refers to the message.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Только на этом устройстве',
  deviceMarkA11y: 'Это сообщение сохранено только на этом устройстве',
  oversizeMark: 'Слишком длинное для синхронизации',
  oversizeMarkA11y: 'Сообщение слишком длинное для синхронизации и остаётся на этом устройстве',
  turnMark: 'Только на этом устройстве',
  turnMarkA11y: 'Этот чат сохранён только на этом устройстве',
  turnMarkPartial: 'Частично только на этом устройстве',
  turnMarkPartialA11y: 'Часть этого чата сохранена только на этом устройстве',
  offlineAnswer: 'Ответ без сети',
  cutAnswer: 'Неполный ответ',
  deviceAnswer: 'Ответ этого устройства',
  unreached: 'Сейчас ассистент недоступен',
  signInFirst: 'Войдите, чтобы спросить ассистента',
  tooManyQuestions: 'Слишком много вопросов сразу. Попробуйте чуть позже',
  topUp: 'Пополнить',
};
