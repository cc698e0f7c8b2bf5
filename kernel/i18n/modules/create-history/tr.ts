import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Tümü',
  running: 'Sürüyor',
  done: 'Tamamlanan',
  failed: 'Tamamlanmayan',
  allLoaded: '{count} çalışmanın tümü gösteriliyor',
  searchPlaceholder: 'Çalışmalarında ara',
  searchEmptyTitle: 'Eşleşen çalışma yok',
  searchEmptyBody: '“{q}” ile eşleşen bir şey yok. Başka sözcükler dene ya da aramayı temizle.',
  searchEmptyAction: 'Aramayı temizle',
  searchEverywhere: 'Her yerde “{q}” ara',
  recentTitle: 'Son aramalar',
  recentClear: 'Temizle',
};
