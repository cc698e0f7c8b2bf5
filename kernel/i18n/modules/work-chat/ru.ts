/*
 * Russian prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // "работу" takes the accusative, so the quoted title can stay in its base form.
  summarizeWorkPrompt: (title) => `Кратко изложи и подробно разбери работу «${title}»`,
  analyzeContentPrompt: 'Разбери содержание этой работы',
  defaultTitle: 'Текущая работа',
  prompts: [
    'Изложи главные мысли и сильные стороны',
    'Напиши вдумчивый отзыв',
    'Предложи идеи по этой теме',
  ],
};
