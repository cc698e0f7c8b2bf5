/*
 * Turkish messages for payment results, returning and unavailable content; the app name carries a
 * case suffix.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'Ödeme onaylandı',
  checkingOrder: 'Siparişin hâlâ kontrol ediliyor',
  returnedApp: 'Orvanta’ya döndün',
  contentAway: 'Bu içerik şu anda açılamıyor',
};
