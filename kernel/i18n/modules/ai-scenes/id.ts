/*
 * Stores the Indonesian wording for twelve AI task categories, each with a title, a sentence
 * fragment that explains it and a brief tag. Consumers index the object by category id and read
 * the strings as they are. Because the imports are type-only, this language can be loaded without
 * the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Property order is kept by JavaScript for keys like these, so code that iterates over the object
 * meets chat first and audio last; reorder entries with that in mind. The descriptions are
 * fragments without a closing full stop, and a new one should match. Example:
 * aiScenes.reasoning.badge gives 'Langkah demi langkah', the same phrase that closes its
 * description.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Obrolan umum',
    description: 'Percakapan alami dalam banyak bahasa dan jawaban untuk semua hal',
    badge: 'Serbabisa',
  },
  reasoning: {
    name: 'Penalaran mendalam',
    description: 'Logika rumit, matematika, dan analisis langkah demi langkah',
    badge: 'Langkah demi langkah',
  },
  code: {
    name: 'Pemrograman',
    description: 'Aplikasi, algoritma, uji unit, dan pencarian bug',
    badge: 'Full-stack',
  },
  script: {
    name: 'Papan cerita',
    description: 'Papan cerita, skenario, gerak kamera, dan suara untuk video pendek',
    badge: 'Kelas bioskop',
  },
  article: {
    name: 'Artikel mendalam',
    description: 'Liputan teknologi, laporan industri, siaran pers, dan esai',
    badge: 'Wawasan mendalam',
  },
  novel: {
    name: 'Fiksi',
    description: 'Novel panjang, cerita yang memikat, tokoh, dan dunianya',
    badge: 'Dunia sendiri',
  },
  music: {
    name: 'Musik',
    description: 'Lagu beragam genre, instrumental, dan MP3 berkualitas tinggi',
    badge: 'Audio asli',
  },
  'video-gen': {
    name: 'Buat video',
    description: 'Dari teks ke video, gerak kamera, dan MP4 resolusi tinggi',
    badge: 'Render langsung',
  },
  'video-analysis': {
    name: 'Analisis video',
    description: 'Bingkai kunci, pelacakan peristiwa, dan isi video',
    badge: 'Bingkai demi bingkai',
  },
  vision: {
    name: 'Pengenalan gambar',
    description: 'Mengenali gambar, meninjau tampilan, dan membaca diagram',
    badge: 'AI visual',
  },
  creative: {
    name: 'Pemasaran kreatif',
    description: 'Teks iklan, strategi merek, dan curah gagasan',
    badge: 'Ide yang memikat',
  },
  audio: {
    name: 'Suara dan audio',
    description: 'Transkripsi ucapan, pengenalan audio, dan makna antarbahasa',
    badge: 'AI suara',
  },
};
