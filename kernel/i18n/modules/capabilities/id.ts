/*
 * Indonesian texts for quick actions and device features, speaking to the user in the informal
 * kamu form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * Failure texts differ in what they ask: try again after a failed send, try later when the problem
 * is on the service's side, check the connection when offline. describeImage is an instruction
 * asking for a detailed account of a picture, not a caption.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Kamu sudah check-in hari ini',
  habitCheckinSuccess: 'Check-in berhasil',
  focusSuccess: 'Waktu fokus tercatat',
  taskSuccess: 'Tugas selesai',
  noteFailed: 'Catatan gagal disimpan ke cloud',
  noteSynced: 'Catatan disimpan ke cloud',
  confirm: 'Oke',
  cancel: 'Batal',
  pleaseSelect: 'Pilih salah satu',
  biometricPrompt: 'Konfirmasi bahwa ini kamu',
  biometricFallback: 'Gunakan kunci layar',
  signInRequired: 'Masuk untuk melanjutkan',
  actionSubmitFailed: 'Gagal mengirim. Coba lagi',
  serverFormatError: 'Ada masalah di pihak kami. Coba lagi nanti',
  networkNotConnected: 'Kamu sedang offline. Periksa koneksimu',
  noteTitle: 'Catatan Cepat',
  describeImage:
    'Tolong analisis dan jelaskan secara rinci informasi penting, subjek, dan suasana dalam gambar ini.',
  alarms: 'Pengingat',
  silentAlarms: 'Pengingat senyap',
  saveImage: 'Simpan gambar',
};
