/*
 * Supplies the Indonesian wording for a to-do screen with AI helpers: progress counters, the
 * helpers' names and roles, the lines of a prompt, and starter plans. It is plain data without
 * logic. Both imports are type-only and vanish when compiled, so loading this table does not load
 * the English one; English serves purely as the shape to match.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * Tokens in braces are slot names, not words, so they stay untranslated: with done 2 and all 5,
 * tasksMeta reads "2 dari 5 selesai". The seed lines speak as the user ("aku"), while the steps
 * address the user ("kamu"). Keys under team and steps overlap just in visual, aesthetic and
 * general, so one cannot index the other. Quotes around “Buat” mark it as a name, apart from the
 * verb opening that step.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} dari {all} selesai',
    tasksMeta: '{done} dari {all} selesai',
    stepTasks: 'Tugas',
    stepTovraneActive: '{count} terencana',
    stepAgentAnalysis: 'Rencanakan satu tugas',
    stepSecondBrain: 'Tulis laporan',
  },
  team: {
    visual: {
      name: 'Ilustrator',
      role: 'Mengubah ide jadi gambar',
    },
    aesthetic: {
      name: 'Pemandu desain',
      role: 'Menjaga bentuk dan gaya',
    },
    dev: {
      name: 'Pembuat aplikasi',
      role: 'Mengubah rencana jadi aplikasi',
    },
    writer: {
      name: 'Penulis',
      role: 'Menemukan kata yang tepat',
    },
    analyst: {
      name: 'Peneliti',
      role: 'Membandingkan, memeriksa, merangkum',
    },
    general: {
      name: 'Pengatur',
      role: 'Menjaga semuanya berjalan',
    },
  },
  seed: {
    header: 'Bantu aku menyelesaikan tugas ini.',
    taskName: 'Tugas: {title}',
    taskDetail: 'Detail: {body}',
    assignedAgent: 'Agen: {agent}',
    planSection: 'Rencana:\n{plan}',
    footer: 'Mulai dari langkah pertama yang belum selesai, dan tanya aku kalau perlu.',
    doneTag: 'selesai',
    pendingTag: 'belum',
    noSteps: 'Belum ada rencana. Usulkan beberapa langkah dulu.',
  },
  steps: {
    visual: [
      'Kumpulkan tiga gambar yang kamu suka',
      'Pilih warna dan ukuran',
      'Buat draf pertama di “Buat”',
    ],
    aesthetic: [
      'Lihat dua contoh yang bagus',
      'Catat apa yang membuatnya bagus',
      'Coba pada desainmu sendiri',
    ],
    collaboration: [
      'Catat siapa saja yang ikut',
      'Sepakati tanggalnya',
      'Kirim ringkasan singkat ke semua',
    ],
    reads: ['Pilih babnya', 'Baca tanpa ponsel', 'Catat tiga pemikiran'],
    coding: [
      'Tulis apa yang harus bisa dilakukan',
      'Buat versi paling kecil',
      'Coba dan perbaiki yang salah',
    ],
    general: [
      'Tulis apa yang dibutuhkan “{title}”',
      'Mulai dari bagian terkecil',
      'Periksa apa yang tersisa',
    ],
  },
};
