/*
 * Russian texts for the app creation screen, covering the description form, credit messages, build
 * progress and starter ideas. Each idea's prompt is a full description of an app, not a label, so
 * shortening it would drop features from what is asked for.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * insufficientCreditsToast puts its amounts after colons, so no noun has to change its ending to
 * agree with the number. With 20 credits, 50 needed and 10 for hosting it reads 'Ваши кредиты: 20.
 * Нужно: 50, из них 10 за хостинг.' The comma comes from hostingCostExtra, which is why {extra}
 * has no separator before it. The pronoun 'оно' in promptLabel is neuter to agree with
 * 'приложение'.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Начните с идеи',
  selectTemplate: 'Взять идею «{name}»',
  nameLabel: 'Название',
  namePlaceholder: 'Чайный таймер',
  promptLabel: 'Что оно должно делать?',
  promptPlaceholder: 'Таймер для каждого сорта чая, с гонгом в конце',
  emptyPromptToast: 'Сначала опишите приложение',
  promptLoadedToast: 'Ваше описание готово к отправке',
  customApp: 'Моё приложение',
  launchingToast: 'Открывается {name}…',
  createAction: 'Создать за {cost} кредитов',
  studioAction: 'Открыть в «Создать»',
  previewAction: 'Просмотр',
  hostingCostExtra: ', из них {cost} за хостинг',
  insufficientCreditsToast: 'Ваши кредиты: {current}. Нужно: {needed}{extra}.',
  creatingHint:
    'Приложение создаётся. Это может занять минуту. Можно уйти: оно всё равно будет готово.',
  deploySuccessToast: 'Ваше приложение готово',
  deployFailedToast: 'Приложение не удалось создать. Вместо него откроется пробная страница.',
  templates: {
    focusTimer: {
      name: 'Таймер фокуса',
      prompt:
        'Таймер на 25 минут сосредоточенной работы и 5 минут отдыха, с гонгом и счётом подходов за сегодня.',
    },
    habits: {
      name: 'Привычки',
      prompt: 'Список ежедневных привычек с отметками, серией дней для каждой и календарём месяца.',
    },
    tripMoney: {
      name: 'Траты в поездке',
      prompt:
        'Друзья в поездке записывают, кто за что заплатил. В конце видно, кто кому сколько должен.',
    },
    checklist: {
      name: 'Чек-лист',
      prompt:
        'Чек-лист на каждое утро, который каждый день начинается заново, с крупными галочками и похвалой, когда всё сделано.',
    },
    familyTree: {
      name: 'Семейное древо',
      prompt: 'Семейное древо с именами, днями рождения, короткой историей о каждом и поиском.',
    },
    gifts: {
      name: 'Идеи подарков',
      prompt: 'Идеи подарков для каждого с ценой и ссылкой, и что уже дарили раньше.',
    },
  },
};
