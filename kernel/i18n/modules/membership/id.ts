/*
 * Indonesian texts for membership plans, prices and renewal; arguments are inserted unchanged, so
 * callers format dates and money first.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Bulanan',
  yearly: 'Tahunan',
  basic: 'Standar',
  basicBody: 'Langsung berkarya dan menjelajah',
  basicFeatures: [
    'Coba semua jenis karya',
    'Lihat “Jelajahi” dan semua kanal',
    'Favorit dan catatan ikut denganmu',
  ],
  current: 'Saat ini',
  renews: (date: string) => `Diperpanjang ${date}`,
  upgrade: 'Tingkatkan',
  switchToYearly: 'Ganti ke tahunan',
  switchToMonthly: 'Ganti ke bulanan',
  changeTier: 'Pindah ke tingkat ini',
  saveNote: (amount: string) => `Hemat ${amount} per tahun`,
  perMonth: (price: string) => `${price} per bulan`,
  // Takes whole percent: 20 gives "Hemat 20%".
  savePercent: (percent: number) => `Hemat ${percent}%`,
  // The wording says "up to", so the amount should be the largest yearly saving on offer.
  yearlyPitch: (amount: string) => `Ganti ke tahunan dan hemat hingga ${amount}`,
  tierRetry: 'Periksa lagi',
  // Without a date the text says the plan starts after the present one, rather than ending in a
  // bare "Mulai".
  starts: (date: string) => (date ? `Mulai ${date}` : 'Mulai setelah paket sekarang'),
  runsUntil: (tier: string, date: string) =>
    `${tier} berlaku sampai ${date}. Setelah itu kamu bisa ganti.`,
};
