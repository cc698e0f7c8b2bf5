/*
 * Russian showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * daysUnit is the abbreviation "дн." because the full noun changes with the number (1 день, 2 дня,
 * 5 дней), and one fixed string could not fit them all.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Планировщик праздников',
    ledger: 'Умный учёт расходов',
    todo: 'Менеджер задач',
    current: 'Текущее приложение',
  },
  domains: {
    finance: 'Личные финансы и бюджет',
    focus: 'Управление временем и концентрация',
    tasks: 'Задачи и заметки',
    music: 'Музыка и звук',
    art: 'Вдохновение и визуальное искусство',
    calc: 'Расчёты и научные инструменты',
  },
  evolution: {
    defaultRequirement: 'Улучшить функции и удобство приложения',
    defaultMemoItem: 'Купить свежие продукты и фрукты',
    toastChart: 'Панель статистики обновлена',
    toastExport: 'Экспорт отчёта CSV…',
    daysUnit: 'дн.',
  },
};
