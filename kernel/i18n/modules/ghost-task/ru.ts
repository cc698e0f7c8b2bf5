/*
 * Russian texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * The user is the formal "вы", and most progress lines are nouns or impersonal verbs, so the
 * assistant's gender never shows.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Разрешить этот шаг?',
  confirmDesc: 'Ассистенту нужно ваше разрешение, чтобы продолжить в этом приложении.',
  deletesDesc: 'Это действие удалит данные в приложении.',
  confirmBtn: 'Разрешить',
  cancelBtn: 'Не разрешать',
  autoRunning: 'Начинаем…',
  inputting: 'Ввод текста…',
  finalizing: 'Нажатие…',
  sensing: 'Ждём приложение…',
  scrolling: 'Прокрутка…',
  verifying: 'Проверка…',
  processing: 'Выполняется…',
  completed: 'Готово',
  switchedManual: 'Теперь управляете вы',
  cancelled: 'Остановлено',
  smoothFinish: 'Не удалось завершить',
  cannotStart: 'Не удалось начать',
};
