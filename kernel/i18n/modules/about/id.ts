/*
 * Indonesian texts of the about page, in the informal kamu and its short ending -mu, as in datamu.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody points to "these settings" as the place to clear what the device keeps, so the sentence
 * depends on where the text is shown.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Tentang',
  versionLabel: 'Versi',
  versionCopied: 'Versi disalin',
  updateLabel: 'Ada pembaruan',
  updateHint: 'Lihat versi baru di toko aplikasi',
  infoTitle: 'Perlu diketahui',
  infoCaption: 'Tentang aplikasi ini dan datamu',
  openHint: 'Baca',
  editionTitle: 'Edisi ini',
  editionBody:
    'Ini aplikasi Orvanta untuk ponsel. Fitur baru hadir lewat pembaruan. Sebagian dibuka bertahap, jadi tampilanmu bisa sedikit berbeda dari milik teman.',
  dataTitle: 'Datamu',
  dataBody:
    'Pencarian, draf, dan aplikasi yang baru dibuka disimpan di perangkat ini. Karya, catatan, dan kreditmu milik akunmu dan tersedia di mana pun kamu masuk. Di setelan ini kamu bisa menghapus yang disimpan perangkat.',
};
