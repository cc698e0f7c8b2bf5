/*
 * Italian tag labels and titles for the explore cards, checked at compile time against the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * The seven tags and eleven titles mirror the English keys one for one. A new title belongs in
 * both places, under the same hyphenated key in quotes.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'In evidenza',
    app: 'App',
    music: 'Musica',
    theater: 'Serie',
    art: 'Arte digitale',
    agent: 'Assistente',
    insight: 'In breve',
  },
  titles: {
    'morning-piano': 'Piano del mattino',
    'market-drums': 'Tamburi del mercato',
    'paper-boat': 'La barchetta di carta',
    'glass-garden': 'Giardino di vetro',
    'night-market': 'Manifesto del mercato notturno',
    'trip-planner': 'Pianificatore di viaggi',
    'patient-tutor': 'Insegnante paziente',
    'kitchen-coach': 'Coach di cucina',
    'morning-light': 'Inizia la giornata con la luce',
    'better-notes': 'Appunti che restano',
    'short-breaks': 'Pause brevi, mente chiara',
  },
};
