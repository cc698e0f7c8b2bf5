/*
 * Turkish wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * {count} opens its sentence and "eserin" stays singular, as Turkish nouns do after a number.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Tümü',
  running: 'Sürüyor',
  done: 'Tamamlanan',
  failed: 'Tamamlanmayan',
  allLoaded: '{count} eserin tümü gösteriliyor',
  searchPlaceholder: 'Eserlerinde ara',
  searchEmptyTitle: 'Eşleşen eser yok',
  searchEmptyBody: '“{q}” ile eşleşen bir şey yok. Başka sözcükler dene ya da aramayı temizle.',
  searchEmptyAction: 'Aramayı temizle',
  searchEverywhere: 'Her yerde “{q}” ara',
  recentTitle: 'Son aramalar',
  recentClear: 'Temizle',
};
