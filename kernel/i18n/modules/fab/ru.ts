/*
 * Russian texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * A colon before {title} in promptGuide and promptRefine lets the name stay undeclined, where a
 * direct object or complement would need a case ending.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'это приложение',
  copilotTitle: 'Ассистент',
  optGuide: 'Как этим пользоваться?',
  optAnalyze: 'Чем это полезно?',
  optRefine: 'Сделать лучше',
  promptGuide: 'Покажи, как пользоваться: {title} (ID приложения: {id}).',
  promptAnalyze: 'Посмотри внимательно на {title}: чем это полезно и чего не хватает?',
  promptRefine: 'Помоги сделать лучше: {title}. С чего бы ты начал?',
  refineApp: 'Улучшить приложение',
  openAssistant: 'Помощь по приложению',
};
