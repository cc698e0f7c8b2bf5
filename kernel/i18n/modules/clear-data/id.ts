/*
 * Indonesian wording for deleting local data and resetting settings, in the informal «kamu» form.
 * Function entries place a number or a list inside a sentence, and the remaining entries are
 * constants. The English definition supplies the parameter types and is not loaded at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Di perangkat ini',
  cacheDesc: 'Aplikasi yang baru dibuka dan karya yang kamu sembunyikan',
  // Indonesian nouns don't inflect after a number, so 1 and 6 share this template and no singular
  // case exists.
  recents: (count) => `${count} aplikasi yang baru dibuka`,
  hides: (count) => `${count} karya tersembunyi`,
  nothing: 'Tidak ada yang perlu dihapus',
  working: 'Menghapus…',
  cacheConfirm:
    'Aplikasi yang baru dibuka dilupakan, dan karya tersembunyi muncul lagi di “Jelajahi”.',
  cleared: (list) => `Dihapus: ${list}`,
  // The list is inserted unchanged, so its separators and the wording of its items are up to the
  // caller.
  returning: (list) => `Kembali saat aplikasi dibuka lagi: ${list}`,
  terms: 'Hapus pencarian terakhir',
  termsDesc: 'Yang terakhir kamu cari di daftarmu',
  termsConfirm: 'Daftarmu melupakan apa yang kamu cari. Riwayat pencarian utama tetap ada.',
  again: 'Hapus lagi',
  traces: 'Hapus suka dan tanda sudah dibaca',
  tracesDesc:
    'Tanda suka dan yang kamu ikuti di “Keajaiban”, serta notifikasi yang sudah kamu baca',
  tracesConfirm:
    'Tanda suka dan daftar yang kamu ikuti di “Keajaiban” akan hilang, dan notifikasi bisa tampak belum dibaca lagi.',
  receipts: 'Hapus nomor pesanan dan referensi',
  receiptsDesc: 'Yang kamu sebutkan saat bertanya tentang pembelian atau masukan',
  receiptsConfirm:
    'Kamu tidak bisa lagi menyebutkannya saat bertanya tentang pembelian atau masukan.',
  resetScope: (count) => `${count} setelan diubah`,
  resetNothing: 'Semua masih setelan awal',
  resetWorking: 'Mengatur ulang…',
  resetConfirm: 'Akun dan karyamu tetap seperti semula.',
  resetList: (list) => `Kembali ke setelan awal: ${list}`,
  // The returning count is printed in both branches, even if it is 0, so this text suits only the
  // case where something comes back. (5, 2) shows both counts, (0, 2) just the second.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Pencarian dihapus: ${cleared}. Kembali saat aplikasi dibuka lagi: ${returning}.`
      : `Dihapus untuk saat ini. Pencarian yang kembali saat aplikasi dibuka lagi: ${returning}.`,
  // For (0, 4) the deleted count is skipped and the message opens with the 4 still there.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Pencarian dihapus: ${cleared}. Masih ada: ${left}. Hapus lagi.`
      : `Pencarian yang masih ada: ${left}. Hapus lagi.`,
};
