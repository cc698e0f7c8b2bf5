/*
 * Indonesian texts for approving an assistant's step in an app, then showing its progress and how
 * it ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * The user is addressed informally, with "-mu" in `confirmDesc` and "Kamu" in `switchedManual`;
 * new wording should keep that tone.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Izinkan langkah ini?',
  confirmDesc: 'Asisten perlu izinmu untuk melanjutkan di aplikasi ini.',
  deletesDesc: 'Ini akan menghapus sesuatu di aplikasi.',
  confirmBtn: 'Izinkan',
  cancelBtn: 'Jangan izinkan',
  autoRunning: 'Memulai…',
  inputting: 'Mengetik…',
  finalizing: 'Mengetuk…',
  sensing: 'Menunggu aplikasi…',
  scrolling: 'Menggulir…',
  verifying: 'Memeriksa…',
  processing: 'Sedang dikerjakan…',
  completed: 'Selesai',
  switchedManual: 'Kamu mengambil alih',
  cancelled: 'Dihentikan',
  smoothFinish: 'Tidak bisa diselesaikan',
  cannotStart: 'Tidak dapat dimulai',
};
