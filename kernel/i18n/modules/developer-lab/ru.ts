/*
 * Supplies the Russian wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The tab label "Новое" is neuter because it silently agrees with "приложение", the long word left
 * out of the tab. A different noun for "app" would change that ending.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Своё приложение',
  bannerBody: 'Вы описываете, мы делаем',
  draftBadge: 'Черновик',
  tabCreate: 'Новое',
  tabEvolve: 'Улучшить',
  tabTest: 'Проверить',
  testHint: 'Посмотрите страницу приложения глазами других. Выберите приложение или введите адрес.',
  inputA11y: 'Адрес страницы',
  launchApp: 'Открыть страницу',
  enterUrlToast: 'Сначала введите адрес',
  defaultAppTitle: 'Пробная страница',
  economicConsoleBtn: 'Экономическая консоль',
  windowLead:
    'Опишите приложение, и мы его сделаем. Когда его покупают другие, вы получаете кредиты.',
};
