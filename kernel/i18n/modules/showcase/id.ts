/*
 * Indonesian showcase wording: app names, subject areas, and the evolution group's default inputs
 * and toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * "hari" does not change with the number, so one daysUnit entry covers one day and many.
 * toastExport describes work in progress, unlike toastChart, which reports a finished update.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Perencana Liburan',
    ledger: 'Buku Kas Pintar',
    todo: 'Pengelola Tugas',
    current: 'Aplikasi Saat Ini',
  },
  domains: {
    finance: 'Keuangan & Anggaran',
    focus: 'Manajemen Waktu & Fokus',
    tasks: 'Tugas & Catatan',
    music: 'Musik & Suara',
    art: 'Inspirasi & Seni Visual',
    calc: 'Perhitungan & Alat Sains',
  },
  evolution: {
    defaultRequirement: 'Tingkatkan fungsi dan kenyamanan aplikasi',
    defaultMemoItem: 'Beli bahan makanan segar dan buah',
    toastChart: 'Dasbor statistik diperbarui',
    toastExport: 'Mengekspor laporan CSV...',
    daysUnit: 'hari',
  },
};
