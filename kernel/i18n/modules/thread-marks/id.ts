/*
 * Indonesian wording for the storage, sync and answer notes, checked at compile time against a
 * type taken from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `deviceMark` and `turnMark` share one text but stay separate keys, because their `A11y`
 * sentences differ: "Pesan ini" is the message, "Chat ini" the chat.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Hanya di perangkat ini',
  deviceMarkA11y: 'Pesan ini hanya tersimpan di perangkat ini',
  oversizeMark: 'Terlalu panjang untuk disinkronkan',
  oversizeMarkA11y: 'Pesan ini terlalu panjang untuk disinkronkan dan tetap di perangkat ini',
  turnMark: 'Hanya di perangkat ini',
  turnMarkA11y: 'Chat ini hanya tersimpan di perangkat ini',
  turnMarkPartial: 'Sebagian hanya di perangkat ini',
  turnMarkPartialA11y: 'Sebagian chat ini hanya tersimpan di perangkat ini',
  offlineAnswer: 'Jawaban offline',
  cutAnswer: 'Jawaban tidak lengkap',
  deviceAnswer: 'Dijawab di perangkat ini',
  unreached: 'Asisten sedang tidak bisa dihubungi',
  signInFirst: 'Masuk untuk bertanya ke asisten',
  tooManyQuestions: 'Terlalu banyak pertanyaan sekaligus. Tunggu sebentar, lalu coba lagi',
  topUp: 'Isi ulang',
};
