/*
 * Supplies the Indonesian wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The user is "kamu" and the service is "kami", the "we" that leaves out the listener. Using
 * "kita" would suggest the user helps build the app.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Buat aplikasi sendiri',
  bannerBody: 'Kamu jelaskan, kami buatkan',
  draftBadge: 'Draf',
  tabCreate: 'Aplikasi baru',
  tabEvolve: 'Sempurnakan',
  tabTest: 'Uji',
  testHint:
    'Lihat halaman aplikasi seperti yang dilihat orang lain. Pilih aplikasi atau masukkan alamat.',
  inputA11y: 'Alamat halaman',
  launchApp: 'Buka halaman',
  enterUrlToast: 'Masukkan alamat dulu',
  defaultAppTitle: 'Halaman uji',
  economicConsoleBtn: 'Konsol ekonomi',
  windowLead:
    'Sebutkan fungsinya, lalu kami buatkan. Kamu dapat kredit saat orang lain membelinya.',
};
