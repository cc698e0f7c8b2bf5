/*
 * Supplies Indonesian prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Tulis ulang" names no object, so it depends on the opening sentence to say that the message is
 * meant.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Pesan ini meminta karya jenis “{kind}”. ',
  createDefault: 'Pesan ini meminta sesuatu dibuat. ',
  noteChat: 'Pesan ini bagian dari percakapan tentang catatan pengguna. ',
  assistantChat: 'Pesan ini untuk asisten. ',
  instruction:
    'Tulis ulang dalam bahasa yang sama sebagai satu permintaan yang jelas dan lengkap. Pertahankan setiap keinginan, fakta, nama, angka, dan tautan, jangan menambahkan apa pun, dan jangan menjalankannya. Gunakan kurang dari 8000 karakter. Balas hanya dengan permintaan yang ditulis ulang, tanpa tanda kutip atau komentar.',
};
