/*
 * Indonesian consent wording: what an app wants, the two answers, the steps a link may carry out,
 * and the question about punctual reminders.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * The user is addressed informally, with kamu and the suffix -mu, so new strings should keep that
 * tone. {text} belongs to the typing step and {name} to the tap and use steps; placeStep takes
 * neither.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” ingin memakai mikrofon',
  camera: '“{app}” ingin memakai kamera',
  location: '“{app}” ingin tahu lokasimu',
  clipboard: '“{app}” ingin membaca yang kamu salin',
  credits: '“{app}” ingin memakai kreditmu',
  onlyOnce: 'Jika diizinkan, kamu tidak akan ditanya lagi untuk aplikasi ini.',
  allow: 'Izinkan',
  deny: 'Jangan izinkan',
  linkTask: 'Biarkan tautan memakai “{app}” untukmu?',
  typeStep: 'Ketik “{text}”',
  tapStep: 'Ketuk “{name}”',
  useStep: 'Pakai “{name}”',
  placeStep: 'Ketuk satu titik di halaman',
  notifications: '“{app}” ingin mengirimimu pengingat',
  onTime: 'Terima pengingat tepat waktu?',
  onTimeWhy:
    'Jika tidak, pengingat bisa terlambat hingga satu jam. Izinkan di setelan yang akan terbuka.',
};
