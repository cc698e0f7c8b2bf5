/*
 * Turkish benefits texts in the informal sen form; “hâlâ” tells the user that the retry failed
 * too, not just the first check.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Üyelik avantajları',
  tierPending: 'Üyelik seviyen kontrol ediliyor',
  tierUnreached: 'Üyelik seviyen doğrulanamadı',
  tierRetryUnreached: 'Üyelik seviyen hâlâ doğrulanamadı. Birazdan tekrar dene',
};
