/*
 * Russian sample requests for the assistant, static strings whose keys come from the type of the
 * English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The verbs are all informal singular imperatives, from "Сочини" to "Посоветуй", because the user
 * is addressing the assistant; a formal plural form would break the shared tone.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Сочини спокойную песню для этого вечера.',
    visual: 'Нарисуй тихий пейзаж на рассвете.',
    video: 'Сделай короткое видео с волнами на пляже.',
    coding: 'Сделай маленькое приложение, которое делит счёт.',
    writing: 'Напиши короткую благодарность другу.',
    analysis: 'Сравни работу из дома и в офисе.',
    options: 'Дай мне три варианта на сегодняшний вечер.',
    card: 'Покажи идею на сегодня в виде карточки.',
    miniapp: 'Посоветуй мне небольшое приложение.',
  },
};
