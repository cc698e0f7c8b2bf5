/*
 * Supplies the Indonesian wording for note search, list controls, AI labels, categories and length
 * errors, in the informal "-mu" form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Indonesian nouns need no plural after a number, so "maksimal {most} karakter" fits whatever
 * limit is filled in, for example "maksimal 200 karakter". "Hapus" alone clears the recent
 * searches, while emptyAction says "Hapus pencarian" to name the current search as what is
 * cleared.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Cari di catatanmu',
    emptyTitle: 'Tidak ada catatan yang cocok',
    emptyBody: 'Tidak ada yang cocok dengan “{q}”. Coba kata lain, atau hapus pencarian.',
    emptyAction: 'Hapus pencarian',
    emptySearchAll: 'Cari “{q}” di mana saja',
    recentTitle: 'Pencarian terakhir',
    recentClear: 'Hapus',
  },
  listMore: 'Tampilkan {count} lagi',
  listFold: 'Ciutkan',
  removeTag: 'Lepas tag',
  highlights: '{name} · Poin penting',
  keyNote: 'Catatan penting AI',
  aiSuggestions: 'Saran AI',
  noteChatAiTitle: 'Obrolan catatan · Saran AI',
  categories: {
    ideas: 'Ide',
    analysis: 'Analisis',
    coding: 'Kode',
    writing: 'Tulisan',
    tasks: 'Tugas',
    reads: 'Membaca',
  },
  chatHint: 'Minta ide, ringkasan, atau langkah berikutnya.',
  tooLong: {
    note: 'Gagal menyimpan: catatan maksimal {most} karakter',
    task: 'Gagal menyimpan: tugas maksimal {most} karakter',
    title: 'Gagal menyimpan: judul maksimal {most} karakter',
  },
};
