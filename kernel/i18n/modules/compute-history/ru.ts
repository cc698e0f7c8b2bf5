/*
 * Russian strings for the credit usage list, its filter, its entry ages and the prompts for
 * clearing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Russian nouns change form after 1, 2 and 5, and the abbreviations 'кр.', 'мин', 'ч' and 'дн.'
 * avoid that: 'До {date} ({days} дн.)' reads correctly for each number.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Расход кредитов',
  allApps: 'Все приложения',
  filter: 'Показать одно приложение',
  defaultApp: 'Приложение',
  appRefine: 'Улучшение',
  payPerUse: 'За использование',
  credits: 'кр.',
  credit: 'кр.',
  promptPrefix: 'Запрос:',
  justNow: 'Только что',
  minutesAgo: '{count} мин назад',
  hoursAgo: '{count} ч назад',
  expired: 'Срок истёк',
  validUntil: 'До {date} ({days} дн.)',
  spent: 'Потрачено',
  refines: 'Улучшения',
  apps: 'Приложения',
  emptyTitle: 'Расходов пока нет',
  emptyBody: 'Здесь видно всё, на что потрачены кредиты.',
  clear: 'Очистить',
  clearTitle: 'Очистить весь список?',
  clearOneTitle: 'Очистить список «{name}»?',
  clearBody: 'Он исчезнет с этого устройства. Баланс не изменится.',
  prices: 'Оплата за использование · Цены',
};
