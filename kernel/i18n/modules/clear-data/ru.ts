/*
 * Russian wording for deleting local data and resetting settings, addressed to the user as «вы».
 * Counts and lists reach the text through function entries, and the rest are constants. All are
 * typed from the English definition through a type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'На этом устройстве',
  cacheDesc: 'Недавно открытые приложения и скрытые работы',
  // Russian nouns take different forms after 1, 2 and 5. Putting the number in brackets after a
  // fixed plural avoids choosing one, so 1, 2 and 5 all fit.
  recents: (count) => `недавние приложения (${count})`,
  hides: (count) => `скрытые работы (${count})`,
  nothing: 'Удалять нечего',
  working: 'Удаляем…',
  cacheConfirm:
    'Список недавних приложений очистится, а скрытые работы снова появятся в разделе «Интересное».',
  cleared: (list) => `Удалено: ${list}`,
  returning: (list) => `Вернётся при следующем запуске: ${list}`,
  terms: 'Удалить недавние запросы',
  termsDesc: 'Что вы искали в своих списках',
  termsConfirm: 'Запросы в ваших списках удалятся. История общего поиска останется.',
  again: 'Удалить ещё раз',
  traces: 'Удалить лайки и отметки о прочтении',
  tracesDesc: 'Лайки и подписки на авторов в разделе «Чудеса» и прочитанные уведомления',
  tracesConfirm:
    'Лайки и подписки на авторов в разделе «Чудеса» пропадут, а уведомления могут снова стать непрочитанными.',
  receipts: 'Удалить номера заказов и обращений',
  receiptsDesc: 'Их спрашивают, когда речь о покупке или отзыве',
  receiptsConfirm: 'Вы больше не сможете назвать их, если спросите о покупке или отзыве.',
  // Here the colon does the same job: «Изменено настроек: 1» and «Изменено настроек: 5» both read
  // correctly.
  resetScope: (count) => `Изменено настроек: ${count}`,
  resetNothing: 'Все настройки стандартные',
  resetWorking: 'Сбрасываем…',
  resetConfirm: 'Аккаунт и ваши работы останутся как есть.',
  resetList: (list) => `Станет стандартным: ${list}`,
  // Rewording this so that a number stands before its noun would bring back the need for plural
  // forms. (0, 2) leaves out the deleted count.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Удалено запросов: ${cleared}. Вернётся при следующем запуске: ${returning}.`
      : `Пока удалено. Запросов, которые вернутся при следующем запуске: ${returning}.`,
  // (3, 1) shows deleted and left, (0, 4) only left.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Удалено запросов: ${cleared}. Осталось: ${left}. Удалите ещё раз.`
      : `Осталось запросов: ${left}. Удалите ещё раз.`,
};
