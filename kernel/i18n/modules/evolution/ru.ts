/*
 * Supplies the Russian wording for adding features to an app's page and for the widgets that come
 * with them. The ui group reports success or failure, features names the additions, and the
 * remaining groups give each widget its labels, tips and toasts. Some keys differ between the two
 * levels: the feature quick has its texts under actions, and chart under charts. The English texts
 * serve as the type, not as a fallback value here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * Labels address the user formally, as in 'Выберите', while askPrompt and aiPromptTemplate speak
 * to the assistant informally, as in 'Помоги' and 'Дай', because they are the user's own words.
 * Keep {features} and {appName} as written, since nothing here substitutes them. toastUpdated
 * carries a colon and a space to give 'Осталось: 12'; countdownLabel is the bare word. The seven
 * entries of charts.days run from Monday to Sunday, separated by commas alone.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'Страница приложения не найдена, ничего не изменено.',
    diffSummaryNotKept:
      'Не удалось сохранить новую страницу на этом устройстве, ничего не изменено.',
    customTitle: 'Ваше пожелание',
    diffSummarySuccess: 'Добавлено: {features}',
    copyFailed: 'Не удалось скопировать',
  },
  features: {
    holiday: 'Отсчёт до праздника',
    chart: 'График изменений',
    export: 'Экспорт и копия',
    style: 'Современный вид',
    quick: 'Быстрые действия',
    ai: 'ИИ-ассистент',
    validation: 'Защита от двойного нажатия',
    custom: 'Ваше пожелание',
  },
  holiday: {
    headerTitle: 'Отсчёт до праздника',
    aiBadge: 'Новое',
    calcBtn: 'Посчитать дни',
    countdownLabel: 'Осталось',
    copyPlanBtn: 'Скопировать план',
    askAiBtn: 'Спросить ассистента',
    defaultTip: 'Выберите праздник, чтобы узнать, сколько осталось.',
    tipNational: 'Длинные выходные: бронируйте билеты и отель заранее.',
    tipOther: 'Ещё есть время придумать что-нибудь приятное.',
    toastUpdated: 'Осталось: ',
    planText:
      'План на праздник\n• За две недели: купить билеты и забронировать жильё\n• Накануне: собрать вещи и проверить погоду\n• В сам день: выехать пораньше',
    toastCopied: 'План скопирован',
    askPrompt:
      'Помоги спланировать ближайший праздник: куда поехать, что забронировать и что взять.',
    national: 'День образования КНР',
    mid_autumn: 'Праздник середины осени',
    new_year: 'Новый год',
    spring: 'Китайский Новый год',
  },
  charts: {
    days: 'Пн,Вт,Ср,Чт,Пт,Сб,Вс',
    title: 'За неделю',
    badge: 'Пример',
    subtitle: 'К прошлой неделе',
    healthLabel: 'данные для примера',
  },
  export: {
    title: 'Экспорт и копия',
    btnText: 'Скопировать как CSV',
    toastText: 'Скопировано. Вставьте в таблицу.',
    emptyText: 'Пока нечего экспортировать',
  },
  style: { title: 'Современный вид', subtitle: 'Мягкие карточки и плавные кнопки', badge: 'Вкл.' },
  actions: {
    title: 'Быстрые действия',
    fillBtn: 'Вставить пример',
    resetBtn: 'Очистить все поля',
    fillToast: 'Пример вставлен',
    resetToast: 'Поля очищены',
    samplePrefix: 'Пример ',
  },
  ai: {
    title: 'ИИ-ассистент',
    badge: 'ИИ',
    desc: 'Попросите совет, идею или объяснение.',
    btnText: 'Спросить ассистента',
    aiPromptTemplate: 'Дай три совета, как лучше пользоваться «{appName}».',
  },
  validation: { desc: 'Кнопка срабатывает один раз за нажатие, и ничего не отправится дважды.' },
};
