/*
 * Turkish wording for the storage, sync and answer notes, typed from the English texts by a
 * type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `signInFirst` and `tooManyQuestions` address the reader informally ("giriş yap", "tekrar dene"),
 * so new prompts should match. `turnMarkPartial` differs from `turnMark` by "Kısmen" alone.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Yalnızca bu cihazda',
  deviceMarkA11y: 'Bu mesaj yalnızca bu cihazda saklanıyor',
  oversizeMark: 'Eşitlemek için çok uzun',
  oversizeMarkA11y: 'Bu mesaj eşitlenemeyecek kadar uzun ve bu cihazda kalıyor',
  turnMark: 'Yalnızca bu cihazda',
  turnMarkA11y: 'Bu sohbet yalnızca bu cihazda saklanıyor',
  turnMarkPartial: 'Kısmen yalnızca bu cihazda',
  turnMarkPartialA11y: 'Bu sohbetin bir kısmı yalnızca bu cihazda saklanıyor',
  offlineAnswer: 'Çevrimdışı yanıt',
  cutAnswer: 'Eksik yanıt',
  deviceAnswer: 'Bu cihazda yanıtlandı',
  unreached: 'Asistana şu anda ulaşılamıyor',
  signInFirst: 'Asistana sormak için giriş yap',
  tooManyQuestions: 'Aynı anda çok fazla soru var. Birazdan tekrar dene',
  topUp: 'Yükle',
};
