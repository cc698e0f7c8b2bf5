/*
 * Russian texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Russian nouns change form after 1, 2 and 5; "Найдено: {count}" has no noun, so one pattern fits
 * any count.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Поиск в этом канале',
  emptyTitle: 'В этом канале ничего не найдено',
  emptyBody:
    'По запросу «{q}» ничего нет. Попробуйте другие слова или очистите поиск, чтобы увидеть весь канал.',
  emptyAction: 'Очистить поиск',
  resultSub: 'Найдено: {count}',
  recentTitle: 'Недавние',
  recentClear: 'Очистить',
  emptyAllContent: 'Искать «{q}» везде',
  resultOne: 'Найдено: 1',
};
