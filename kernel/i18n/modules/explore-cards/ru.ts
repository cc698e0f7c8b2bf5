/*
 * Russian tag labels and card titles for explore, held as constant strings under keys shared with
 * ./en.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Tags mix word forms: featured is the verb "we recommend", while app and music are nouns. Theater
 * is shown as "series" and insight as "summaries".
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Рекомендуем',
    app: 'Приложение',
    music: 'Музыка',
    theater: 'Сериалы',
    art: 'Диджитал-арт',
    agent: 'Ассистент',
    insight: 'Сводки',
  },
  titles: {
    'morning-piano': 'Утреннее фортепиано',
    'market-drums': 'Барабаны рынка',
    'paper-boat': 'Бумажный кораблик',
    'glass-garden': 'Стеклянный сад',
    'night-market': 'Афиша ночного рынка',
    'trip-planner': 'Планировщик поездок',
    'patient-tutor': 'Терпеливый учитель',
    'kitchen-coach': 'Кухонный помощник',
    'morning-light': 'Начните день со света',
    'better-notes': 'Заметки, которые запоминаются',
    'short-breaks': 'Короткие паузы, ясная голова',
  },
};
