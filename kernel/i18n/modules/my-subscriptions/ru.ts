/*
 * Russian labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * Both counts come after a colon, which avoids the noun endings Russian changes with the number:
 * 1, 3 and 12 all fit Осталось дней: and Оплачено кредитов: as they stand.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Мои подписки',
  subscriptionsBtn: 'Подписки',
  emptyTitle: 'Нет купленных приложений и услуг',
  emptyHint:
    'Купите приложения или облачные услуги за кредиты в Центре приложений, и они появятся здесь',
  daysRemaining: 'Осталось дней: {days}',
  expiresAt: 'Действует до: {date}',
  paidAmount: 'Оплачено кредитов: {credits}',
  openApp: 'Открыть',
  serviceLabels: {
    annual: 'Годовая лицензия',
    customDomain: 'Свой домен и CDN',
    vectorStorage: 'Расширение базы знаний',
    dedicatedRuntime: 'Выделенная среда',
    cloudSnapshot: 'Облачные копии',
    spotlightPin: 'Место в рекомендациях',
    sourceExport: 'Экспорт исходного кода',
    defaultService: 'Облачная услуга',
  },
};
