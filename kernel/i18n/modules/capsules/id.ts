/*
 * Contains the Indonesian capsule texts: step names and buttons at the top level, then the seeds,
 * moods and shapes to choose from. Choosing one of each supplies the four fragments that the
 * prompt template calls for. Labels are bare headings, while the matching nouns are phrased to
 * follow a verb in running text. As the imports are types, the module has no runtime dependencies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * All nouns start with 'sebuah', which the labels omit: 'Film pendek' on screen, 'sebuah film
 * pendek' in the request. Commute, bright and video give: 'Buat sebuah film pendek untuk
 * perjalanan ke tempat kerja: cerah dan cepat, sedikit absurditas disambut. Cukup sepuluh menit
 * dan satu tangan.' The gift brief says 'kami berdua', the form of 'we' that leaves out the person
 * addressed; 'kita' would count the recipient of the request as one of the two. stepReady and
 * launch share the word 'Mulai' but are separate keys and can change independently.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Kapsul situasi',
  sub: 'Pilih situasi, dua ketuk jadi rencana',
  flowSub: 'Dua ketuk untuk nadanya, lalu mulai',
  stepMood: 'Suasana',
  stepShape: 'Bentuk',
  stepReady: 'Mulai',
  moodTitle: 'Suasana apa',
  shapeTitle: 'Bentuk apa',
  readyTitle: 'Rencanamu siap',
  launch: 'Mulai',
  back: 'Kembali',
  restart: 'Atur ulang',
  prompt: 'Buat {noun} untuk {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Jam belajar',
      hint: 'Fokus tanpa cerewet',
      scene: 'satu jam belajar',
      brief: 'Membantuku terus jalan dan tak minta perhatian.',
    },
    commute: {
      label: 'Di perjalanan',
      hint: 'Sepuluh halte, satu ide',
      scene: 'perjalanan ke tempat kerja',
      brief: 'Cukup sepuluh menit dan satu tangan.',
    },
    gift: {
      label: 'Hadiah kecil',
      hint: 'Untuk orang yang kamu suka',
      scene: 'ulang tahun teman',
      brief: 'Mengatakan satu hal jujur tentang kami berdua.',
    },
    kickoff: {
      label: 'Hari pertama',
      hint: 'Sebuah tim berangkat',
      scene: 'hari pertama proyek baru',
      brief: 'Setelahnya semua tahu mengapa ini layak.',
    },
    postcard: {
      label: 'Kartu pos',
      hint: 'Dari tempatmu',
      scene: 'teman yang jauh',
      brief: 'Berisi satu tempat, satu aroma, dan satu kejutan.',
    },
    deepdive: {
      label: 'Gali lebih dalam',
      hint: 'Satu pertanyaan sampai dasar',
      scene: 'pertanyaan yang tak mau pergi',
      brief: 'Mulai sederhana dan berakhir di tempat tak terduga.',
    },
  },
  moods: {
    tender: {
      label: 'Lembut',
      hint: 'Detail dulu, bukan penilaian',
      line: 'suara lembut, detail dulu tanpa menghakimi, kalimat pendek boleh',
    },
    cool: {
      label: 'Tenang dan rapi',
      hint: 'Buang kata sifat',
      line: 'terkendali dan terstruktur, tanpa kata sifat berlebih',
    },
    bright: {
      label: 'Cerah',
      hint: 'Sedikit absurd tak apa',
      line: 'cerah dan cepat, sedikit absurditas disambut',
    },
  },
  shapes: {
    visual: {
      label: 'Karya seni',
      hint: 'Yang terlihat',
      noun: 'sebuah karya seni',
    },
    music: {
      label: 'Musik',
      hint: 'Versi yang didengar',
      noun: 'sebuah musik',
    },
    manga: {
      label: 'Storyboard',
      hint: 'Versi yang dilihat',
      noun: 'sebuah storyboard',
    },
    video: {
      label: 'Film pendek',
      hint: 'Versi yang bergerak',
      noun: 'sebuah film pendek',
    },
    notes: {
      label: 'Tulisan',
      hint: 'Versi yang diselesaikan',
      noun: 'sebuah tulisan',
    },
    coding: {
      label: 'Prototipe',
      hint: 'Versi yang bisa dibuka',
      noun: 'sebuah prototipe aplikasi',
    },
    assistant: {
      label: 'Brief',
      hint: 'Versi yang dipakai lagi',
      noun: 'sebuah brief',
    },
  },
};
