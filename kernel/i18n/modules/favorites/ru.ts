/*
 * Russian wording for a searchable favourites view, with messages for searches without results and
 * for lists that are still empty.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * emptyBody says "по запросу «{q}»", so the case falls on "запросу" and the user's words can stand
 * unchanged; a phrasing that governs {q} directly would need them declined.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Поиск в избранном',
  emptyTitle: 'Ничего не подходит',
  emptyBody:
    'Здесь нет ничего по запросу «{q}». Попробуйте другие слова или очистите поиск, чтобы увидеть всё.',
  emptyAction: 'Очистить поиск',
  emptySearchAll: 'Искать «{q}» везде',
  recentTitle: 'Недавние',
  recentClear: 'Очистить',
  goDiscover: 'Открыть «Интересное»',
  starsEmptyTitle: 'Пока ничего не сохранено',
  starsEmptyBody: 'Здесь появятся приложения и работы, которые вы сохраните.',
  recentEmptyTitle: 'Вы ещё не открывали приложений',
  recentEmptyBody: 'Здесь появятся приложения, которые вы откроете.',
  backToStars: 'Показать избранное',
  worksEmptyTitle: 'Избранных работ пока нет',
  worksEmptyBody: 'Добавьте работу в избранное, и она появится здесь.',
  goWorks: 'Посмотреть свои работы',
  onlyOwnWorks: 'Пока вы сохранили только свои работы',
};
