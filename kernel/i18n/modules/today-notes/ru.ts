/*
 * Holds the Russian wording for the notes screens, laid out by the type of the English definition
 * and free of any logic.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Russian nouns change form with the number before them. listMore avoids this by naming no noun,
 * so 1 and 5 both read well after “Показать ещё”. The length errors use the fixed form “символов”,
 * which agrees with a limit such as 500.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Поиск по заметкам',
    emptyTitle: 'Подходящих заметок нет',
    emptyBody: 'По запросу «{q}» ничего нет. Попробуйте другие слова или очистите поиск.',
    emptyAction: 'Очистить поиск',
    emptySearchAll: 'Искать «{q}» везде',
    recentTitle: 'Недавние запросы',
    recentClear: 'Очистить',
  },
  listMore: 'Показать ещё {count}',
  listFold: 'Свернуть',
  removeTag: 'Убрать метку',
  highlights: '{name} · Главное',
  keyNote: 'Важная заметка ИИ',
  aiSuggestions: 'Советы ИИ',
  noteChatAiTitle: 'Чат о заметке · Советы ИИ',
  categories: {
    ideas: 'Идея',
    analysis: 'Анализ',
    coding: 'Код',
    writing: 'Текст',
    tasks: 'Задача',
    reads: 'Чтение',
  },
  chatHint: 'Попросите идеи, краткое изложение или следующий шаг.',
  tooLong: {
    note: 'Не удалось сохранить: в заметке может быть не больше {most} символов',
    task: 'Не удалось сохранить: в тексте дела может быть не больше {most} символов',
    title: 'Не удалось сохранить: в названии может быть не больше {most} символов',
  },
};
