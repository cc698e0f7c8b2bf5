/*
 * Russian wording for the create list, covering loading, favourites, row retries and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * Putting {count} last in listMore avoids a noun that would change form with the number: 5 gives
 * "Показать ещё 5".
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Ваши работы ещё не загрузились',
  unreadBody: 'Они все на месте, просто в этот раз не удалось их получить. Попробуйте ещё раз.',
  unreadAction: 'Загрузить снова',
  unstarFailed: 'Не удалось убрать из избранного. Попробуйте ещё раз',
  unstarUndo: 'Отменить',
  unstarRestored: 'Снова на прежнем месте',
  unstarRestoreFailed: 'Не удалось вернуть. Попробуйте ещё раз',
  rowRetry: 'Повторить',
  rowRetrying: 'В очередь…',
  listMore: 'Показать ещё {count}',
  listFold: 'Свернуть',
};
