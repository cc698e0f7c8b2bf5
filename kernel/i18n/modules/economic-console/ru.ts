/*
 * Supplies the Russian wording for the console that edits REZA parameters by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The subtitle gives the bare "(26)" with no noun after it, so no case ending depends on the
 * number. The same literal stands in categories.all and must match.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Экономическая консоль REZA',
  subtitle: 'Настройка параметров REZA в реальном времени (26)',
  categories: {
    all: 'Все параметры (26)',
    dev_fee: 'Разработка и цены',
    creator_share: 'Доли дохода',
    cloud_service: 'Облачные услуги',
    lifecycle: 'Сроки действия',
    vip_privilege: 'Привилегии VIP',
  },
  enterNewValue: 'Введите новое значение…',
  cancel: 'Отмена',
  save: 'Сохранить',
  tune: 'Изменить',
  toastInvalidNumber: 'Введите правильное число',
  toastInvalidJson: 'Неверный формат JSON',
  toastSuccess: 'Параметр изменён и сохранён',
  toastFailed: 'Не удалось изменить',
};
