/*
 * Holds the Indonesian wording of six debates, each with a question and a reply for either side;
 * the type-only imports leave no trace at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * In every entry a argues for the option named first and b for the one named second. For journey,
 * a wants to hear a grandmother laugh at 20, which is the past, and b wants to know the ending,
 * the future.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Kursi dekat jendela atau lorong?',
    a: 'Buat apa terbang kalau tidak melihat awan?',
    b: 'Bebas itu tidak perlu melangkahi orang asing.',
  },
  story: {
    question: 'Bukunya atau filmnya?',
    a: 'Di kepalaku, pemerannya selalu sempurna.',
    b: 'Dua jam, popcorn, lalu menangis bersama.',
  },
  hours: {
    question: 'Bangun pagi atau begadang?',
    a: 'Ide terbaik datang sebelum orang lain bangun.',
    b: 'Dunia baru tenang setelah tengah malam.',
  },
  journey: {
    question: 'Ke masa lalu atau masa depan?',
    a: 'Aku ingin mendengar nenek tertawa di usia 20.',
    b: 'Aku ingin tahu akhirnya bagaimana.',
  },
  boss: {
    question: 'Apakah kucing cocok jadi bos?',
    a: 'Target jelas, istirahat panjang, tanpa basa-basi.',
    b: 'Semua rencana akan didorong jatuh dari meja.',
  },
  trip: {
    question: 'Rencanakan liburan atau langsung jalan?',
    a: 'Separuh senangnya ada di menunggu.',
    b: 'Tempat terbaik tidak pernah ada di daftar.',
  },
};
