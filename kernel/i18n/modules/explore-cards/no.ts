/*
 * Norwegian tag labels and card titles for explore, shaped by the type taken from ./en.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Several titles use the definite form, as in "Papirbåten" (the paper boat) and "Kjøkkencoachen",
 * while 'night-market' names the poster itself.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Utvalgt',
    app: 'App',
    music: 'Musikk',
    theater: 'Serier',
    art: 'Digital kunst',
    agent: 'Assistent',
    insight: 'Oversikter',
  },
  titles: {
    'morning-piano': 'Morgenpiano',
    'market-drums': 'Markedstrommer',
    'paper-boat': 'Papirbåten',
    'glass-garden': 'Glasshagen',
    'night-market': 'Nattmarkedsplakat',
    'trip-planner': 'Reiseplanleggeren',
    'patient-tutor': 'Den tålmodige læreren',
    'kitchen-coach': 'Kjøkkencoachen',
    'morning-light': 'Start dagen med lys',
    'better-notes': 'Notater som fester seg',
    'short-breaks': 'Korte pauser, klart hode',
  },
};
