/*
 * Russian names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The adjective agrees with each noun (Новое видео, Новая песня, Новый текст), so changing a noun
 * may mean changing its adjective. The kind writing pairs with the title key text.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'Приложение',
    visual: 'Графика',
    music: 'Музыка',
    video: 'Видео',
    manga: 'Комикс',
    writing: 'Текст',
    podcast: 'Подкаст',
    assistant: 'Ассистент',
    analysis: 'Анализ',
    notes: 'Заметки',
    creation: 'Работа',
  },
  titles: {
    visual: 'Новое изображение',
    music: 'Новая песня',
    video: 'Новое видео',
    manga: 'Новый комикс',
    podcast: 'Новый подкаст',
    text: 'Новый текст',
    app: 'Новое приложение',
    analysis: 'Новый анализ',
    notes: 'Новая заметка',
    creation: 'Новая работа',
  },
};
