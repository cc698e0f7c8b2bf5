/*
 * Supplies the Indonesian text for five creative example cards, using the keys and nesting of the
 * English definition through a type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Card keys such as roof and teapot are identifiers and stay in English; the values alone are
 * translated. Some prompts start on the line after their key, which is layout for long strings and
 * adds no line break to the text, so the value remains a single line.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Potret',
    title: 'Cahaya jendela',
    desc: 'Satu wajah, satu jendela, tanpa trik',
    prompt:
      'Potret di samping jendela tinggi: cahaya lembut dari kiri, latar gelap polos, mata tenang',
  },
  desk: {
    tag: 'Dunia mini',
    title: 'Kota di atas meja',
    desc: 'Rumah kertas, lampu jadi matahari',
    prompt: 'Kota kertas mungil di meja kayu: lampu menjadi matahari dan seseorang berjalan pulang',
  },
  rain: {
    tag: 'Film',
    title: 'Hujan, sangat pelan',
    desc: 'Satu payung menyeberang jalan',
    prompt: 'Adegan pendek gerak lambat: hujan malam, payung kuning menyeberangi jalan kosong',
  },
  roof: {
    tag: 'Komik',
    title: 'Malam di atap',
    desc: 'Dua teman dan teleskop',
    prompt:
      'Satu halaman komik: dua teman di atap malam hari menemukan bintang baru dengan teleskop tua',
  },
  teapot: {
    tag: 'Alam benda',
    title: 'Teko bak bintang',
    desc: 'Barang lama dalam cahaya terbaik',
    prompt:
      'Teko tua yang penyok, ditampilkan seperti permata: latar hitam, seberkas cahaya di tepi, sedikit uap',
  },
};
