/*
 * Turkish strings for the credit usage list, its filter, entry ages, empty state and clearing
 * prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Case endings would have to follow the vowels of an inserted value, so they sit on fixed words
 * instead: 'tarihine' after {date} and 'listesi' after {name}. Nouns stay singular after numbers,
 * as in '5 dk önce'.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Kredi kullanımı',
  allApps: 'Tüm uygulamalar',
  filter: 'Tek bir uygulamayı göster',
  defaultApp: 'Uygulama',
  appRefine: 'Uygulama düzenleme',
  payPerUse: 'Kullandıkça öde',
  credits: 'kredi',
  credit: 'kredi',
  promptPrefix: 'Sorun:',
  justNow: 'Az önce',
  minutesAgo: '{count} dk önce',
  hoursAgo: '{count} sa önce',
  expired: 'Süresi doldu',
  validUntil: '{date} tarihine kadar ({days} gün)',
  spent: 'Harcanan kredi',
  refines: 'Düzenlemeler',
  apps: 'Uygulamalar',
  emptyTitle: 'Henüz kredi harcamadın',
  emptyBody: 'Kredi harcadığın her şey burada görünür.',
  clear: 'Temizle',
  clearTitle: 'Tüm liste temizlensin mi?',
  clearOneTitle: '{name} listesi temizlensin mi?',
  clearBody: 'Liste bu cihazdan silinir, bakiyen değişmez.',
  prices: 'Kullandıkça öde · Fiyatları gör',
};
