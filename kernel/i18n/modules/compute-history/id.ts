/*
 * Supplies the Indonesian text of the credit usage list, with both imports type-only, so loading
 * it does not pull in the English table at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Indonesian nouns do not change after a number, hence credits and credit are both 'kredit'. A
 * count of 5 turns minutesAgo into '5 mnt lalu'.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Pemakaian kredit',
  allApps: 'Semua aplikasi',
  filter: 'Tampilkan satu aplikasi saja',
  defaultApp: 'Aplikasi',
  appRefine: 'Penyempurnaan aplikasi',
  payPerUse: 'Bayar per pakai',
  credits: 'kredit',
  credit: 'kredit',
  promptPrefix: 'Permintaanmu:',
  justNow: 'Baru saja',
  minutesAgo: '{count} mnt lalu',
  hoursAgo: '{count} jam lalu',
  expired: 'Kedaluwarsa',
  validUntil: 'Sampai {date} ({days} hari)',
  spent: 'Kredit terpakai',
  refines: 'Penyempurnaan',
  apps: 'Aplikasi',
  emptyTitle: 'Belum ada kredit terpakai',
  emptyBody: 'Semua yang memakai kreditmu muncul di sini.',
  clear: 'Hapus',
  clearTitle: 'Hapus seluruh daftar?',
  clearOneTitle: 'Hapus daftar {name}?',
  clearBody: 'Daftar ini hilang dari perangkat ini. Saldomu tetap sama.',
  prices: 'Bayar per pakai · Lihat harga',
};
