/*
 * Turkish wording for a searchable favourites view, with messages for searches without a match and
 * for empty lists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * “{q}” is followed by the separate word "ile", so no ending depends on the search words;
 * goDiscover can attach its "e" because “Keşfet” is fixed.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Favorilerinde ara',
  emptyTitle: 'Bu kelimeyle eşleşen yok',
  emptyBody:
    'Burada “{q}” ile eşleşen yok. Başka kelimeler dene veya hepsini görmek için aramayı temizle.',
  emptyAction: 'Aramayı temizle',
  emptySearchAll: 'Her yerde “{q}” ara',
  recentTitle: 'Son aramalar',
  recentClear: 'Temizle',
  goDiscover: '“Keşfet”e git',
  starsEmptyTitle: 'Henüz bir şey kaydetmedin',
  starsEmptyBody: 'Kaydettiğin uygulamalar ve eserler burada görünür.',
  recentEmptyTitle: 'Henüz uygulama açmadın',
  recentEmptyBody: 'Açtığın uygulamalar burada görünür.',
  backToStars: 'Favorileri göster',
  worksEmptyTitle: 'Henüz favori eserin yok',
  worksEmptyBody: 'Bir eseri favorilerine ekle, burada görünsün.',
  goWorks: 'Eserlerini gör',
  onlyOwnWorks: 'Şimdilik yalnızca kendi eserlerini kaydettin',
};
