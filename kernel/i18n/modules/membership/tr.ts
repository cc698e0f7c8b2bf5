/*
 * Turkish texts for membership plans, prices and renewal; dates follow a colon, so no case suffix
 * has to be attached to them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Aylık',
  yearly: 'Yıllık',
  basic: 'Standart',
  basicBody: 'Üretmeye ve keşfetmeye hemen başla',
  basicFeatures: [
    'Her tür üretimi dene',
    'Keşfet ve tüm kanallar açık',
    'Favorilerin ve kayıtların seninle gelir',
  ],
  current: 'Geçerli',
  renews: (date: string) => `Yenilenme: ${date}`,
  upgrade: 'Yükselt',
  switchToYearly: 'Yıllığa geç',
  switchToMonthly: 'Aylığa geç',
  changeTier: 'Bu seviyeye geç',
  saveNote: (amount: string) => `Yılda ${amount} tasarruf`,
  perMonth: (price: string) => `Ayda ${price}`,
  // Turkish writes the percent sign first, so 20 gives "%20 tasarruf"; only the number is passed
  // in.
  savePercent: (percent: number) => `%${percent} tasarruf`,
  yearlyPitch: (amount: string) => `Yıllığa geç, en fazla ${amount} tasarruf et`,
  tierRetry: 'Yeniden kontrol et',
  // An empty date selects "starts after the current plan", instead of a label with nothing after
  // the colon.
  starts: (date: string) => (date ? `Başlangıç: ${date}` : 'Şu anki plandan sonra başlar'),
  runsUntil: (tier: string, date: string) =>
    `${tier} bitiş tarihi: ${date}. Sonra değiştirebilirsin.`,
};
