/*
 * Indonesian wording for buying an app with credits, addressing the user informally through "kamu"
 * and the ending "-mu" in "Aplikasimu".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Beli dengan {credits} kredit',
  buyNote: 'Bisa dipakai selama satu tahun',
  insufficientCredits: 'Perlu {required} kredit, kamu punya {balance}',
  unlockedSuccess: 'Dibeli dengan {credits} kredit',
  buyFailed: 'Pembelian gagal. Tunggu sebentar, lalu coba lagi',
  bought: 'Sudah dibeli',
  ownApp: 'Aplikasimu',
};
