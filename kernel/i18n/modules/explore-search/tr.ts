/*
 * Turkish texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Nouns stay singular after numbers, hence "5 sonuç". The separate word "ile" spares {q} a suffix
 * that would depend on its vowels.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Bu kanalda ara',
  emptyTitle: 'Bu kanalda eşleşme yok',
  emptyBody:
    '“{q}” ile eşleşen bir şey yok. Başka sözcükler dene ya da aramayı temizleyip tüm kanalı gör.',
  emptyAction: 'Aramayı temizle',
  resultSub: '{count} sonuç',
  recentTitle: 'Son aramalar',
  recentClear: 'Temizle',
  emptyAllContent: 'Her yerde “{q}” ara',
  resultOne: '1 sonuç',
};
