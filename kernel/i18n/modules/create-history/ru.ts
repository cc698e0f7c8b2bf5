/*
 * Russian wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * Placing {count} after a colon avoids the noun endings Russian would need after 1, 2 or 5.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Все',
  running: 'В процессе',
  done: 'Готовые',
  failed: 'Не завершены',
  allLoaded: 'Показаны все работы: {count}',
  searchPlaceholder: 'Поиск по вашим работам',
  searchEmptyTitle: 'Ничего не найдено',
  searchEmptyBody: 'По запросу «{q}» здесь ничего нет. Попробуйте другие слова или очистите поиск.',
  searchEmptyAction: 'Очистить поиск',
  searchEverywhere: 'Искать «{q}» везде',
  recentTitle: 'Недавние запросы',
  recentClear: 'Очистить',
};
