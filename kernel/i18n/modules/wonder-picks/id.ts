/*
 * Provides the Indonesian wonder picks as plain data: a heading word plus four ideas, each with
 * display text and a prompt to go with it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * The suffix shows who is speaking: "karyamu" and "khasmu" in titles and bodies mean the reader's,
 * "karyaku" and "kuucapkan" in prompts mean the speaker's own. Swapping -mu and -ku would turn the
 * request around.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Pilihan',
  signature: {
    title: 'Ciri suara sendiri',
    body: 'Dua detik pembuka setiap karyamu',
    prompt:
      'Buat ciri suara dua detik untuk karyaku: satu motif, satu napas, tenang dan mudah dikenali.',
  },
  threeframe: {
    title: 'Ucapan khasmu dalam tiga panel',
    body: 'Yang selalu kamu ucapkan sudah jadi cerita',
    prompt:
      'Ambil kalimat yang selalu kuucapkan dan gambar dalam tiga panel: sebelum, tepat saat itu, dan hening sesudahnya.',
  },
  dossier: {
    title: 'Berkas untuk pertanyaan panjang',
    body: 'Satu baris saat muncul, tak perlu buru-buru',
    prompt:
      'Buka berkas untuk pertanyaan yang selalu kembali: pertanyaannya, tiga kepastian, dua keraguan, dan simpulan kosong.',
  },
  collision: {
    title: 'Dirigen orkestra × konsensus terdistribusi',
    body: 'Toleransi kesalahan Bizantium dalam gerakan polifonik',
    prompt: 'Tulis esai yang menerapkan cara dirigen orkestra pada jaringan terdistribusi.',
  },
};
