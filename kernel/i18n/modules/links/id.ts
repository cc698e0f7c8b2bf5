/*
 * Indonesian messages for payment results, returning to the app and unavailable content, using
 * informal -mu.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Pembayaran dikonfirmasi',
  checkingOrder: 'Pesananmu masih diperiksa',
  returnedApp: 'Kembali di Orvanta',
  contentAway: 'Konten ini belum bisa dibuka saat ini',
};
