/*
 * Supplies the Russian wording for searching one's own publications, covering the empty result,
 * recent searches, status labels and refreshing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * Both {q} markers sit inside guillemets that belong to the text, so a caller adding its own
 * quotes would double them.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Поиск по вашим публикациям',
  emptyTitle: 'Здесь ничего не подходит',
  emptyBody:
    'Среди ваших публикаций нет ничего по запросу «{q}». Попробуйте другие слова или очистите поиск, чтобы увидеть всё.',
  emptyAction: 'Очистить поиск',
  emptySearchAll: 'Искать «{q}» везде',
  recentTitle: 'Недавние',
  recentClear: 'Очистить',
  all: 'Все',
  queued: 'Скоро появятся',
  live: 'Опубликованные',
  shelved: 'Снятые',
  refresh: 'Обновить',
  refreshing: 'Обновление',
};
