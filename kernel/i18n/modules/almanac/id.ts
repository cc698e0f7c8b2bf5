/*
 * Contains the Indonesian text for fourteen suggestions, stored as one constant object. An entry
 * works on two levels: kicker, title and body give a quick impression, and prompt carries the
 * detailed request with its durations, counts and style limits. The constant is checked against a
 * type that TextsOf builds from the English ALMANAC_TEXTS, so keys are shared with English while
 * values are free to differ. Only types are imported, which means no other language's strings come
 * along at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * Wording is adapted rather than literal: street sets its cat in a warung, and split asks who pays
 * whom. Prompts that refer to the asker use the informal aku or the suffix -ku, as in parallel and
 * stranger, so keep that tone in new text. Counts must agree across an entry: fold has sepuluh
 * detik in title and prompt, and roam has sepuluh in body and prompt. In timer the body mentions
 * just the 25 working minutes, while the prompt adds 5 of rest, giving a 30-minute round.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Fokus',
    title: 'Timer yang bernapas',
    body: '25 menit kerja, lalu tarik napas',
    prompt:
      'Buat timer fokus: 25 menit kerja, 5 menit istirahat, dengan lingkaran yang membesar dan mengecil seperti napas pelan.',
  },
  prototype: {
    kicker: 'Poster',
    title: 'Kota yang tenang di malam hari',
    body: 'Satu jendela menyala, biru lembut, langit luas',
    prompt:
      'Gambar poster kota yang tenang di malam hari: satu jendela menyala, warna biru lembut, langit luas, tanpa tulisan.',
  },
  split: {
    kicker: 'Teman',
    title: 'Siapa bayar siapa?',
    body: 'Isi jumlahnya, langsung terhitung',
    prompt:
      'Buat aplikasi kecil untuk patungan dengan teman: isi nama dan jumlah, lalu tampilkan siapa membayar siapa dengan pembayaran sesedikit mungkin.',
  },
  overture: {
    kicker: 'Pagi',
    title: 'Musik untuk bangun tidur',
    body: 'Mulai lembut, berakhir cerah',
    prompt:
      'Buat lagu satu menit untuk bangun tidur: piano dan alat gesek yang lembut, tenang di awal dan cerah di akhir.',
  },
  street: {
    kicker: 'Komik',
    title: 'Kucing penjaga warung',
    body: 'Empat panel dan satu kejutan',
    prompt:
      'Gambar komik empat panel tentang kucing yang menjaga warung di sudut jalan. Panel terakhir berisi kejutan.',
  },
  frequency: {
    kicker: 'Lari',
    title: 'Beat untuk kilometer terakhir',
    body: 'Cepat, stabil, tanpa vokal',
    prompt: 'Buat beat untuk lari: 160 ketukan per menit, drum stabil, bas hangat, tanpa vokal.',
  },
  manual: {
    kicker: 'Panduan',
    title: 'Panduan hari Minggu hujan',
    body: 'Tujuh langkah untuk hari yang asyik',
    prompt: 'Tulis panduan lucu untuk hari Minggu hujan di rumah, dalam tujuh langkah singkat.',
  },
  silent: {
    kicker: 'Film pendek',
    title: 'Film tanpa kata',
    body: 'Dua orang asing, satu payung',
    prompt:
      'Buat film bisu pendek: dua orang asing berbagi payung di tengah hujan. Cahaya hangat, kamera pelan.',
  },
  parallel: {
    kicker: 'Andai saja',
    title: 'Kereta yang lain',
    body: 'Satu pilihan kecil, hidup yang lain',
    prompt: 'Tulis cerita pendek tentang hidupku andai hari itu aku naik kereta yang lain.',
  },
  echo: {
    kicker: 'Berita',
    title: 'Seminggu dalam lima baris',
    body: 'Yang baru, dengan kata sederhana',
    prompt:
      'Ringkas hal baru di dunia teknologi minggu ini dalam lima kalimat sederhana, beserta alasan pentingnya.',
  },
  stranger: {
    kicker: 'Surat',
    title: 'Surat untuk orang asing',
    body: 'Kata-kata baik untuk seseorang di bus',
    prompt: 'Tulis surat singkat dan hangat untuk orang asing yang duduk di depanku di bus.',
  },
  fold: {
    kicker: 'Musim',
    title: 'Setahun dalam sepuluh detik',
    body: 'Satu pohon, empat musim',
    prompt:
      'Buat video sepuluh detik tentang satu pohon melewati empat musim, selalu dilihat dari tempat yang sama.',
  },
  roam: {
    kicker: 'Di luar',
    title: 'Jalan-jalan dengan misi',
    body: 'Sepuluh hal kecil untuk dicari',
    prompt: 'Tulis daftar sepuluh hal kecil yang bisa dicari saat jalan-jalan di kota mana pun.',
  },
  galaxy: {
    kicker: 'Langit malam',
    title: 'Nama untuk bintang baru',
    body: 'Dua belas nama, dua belas cerita',
    prompt:
      'Ciptakan nama untuk dua belas bintang baru, dan ceritakan asal tiap nama dalam satu baris.',
  },
};
