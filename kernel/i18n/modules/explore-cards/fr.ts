/*
 * French tag labels and titles for the explore cards, with the English texts as their type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Labels are free translations, so insight becomes 'En bref' and featured 'À la une'. The keys
 * stay in English because they are the link to the other languages.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'À la une',
    app: 'App',
    music: 'Musique',
    theater: 'Séries',
    art: 'Art numérique',
    agent: 'Assistant',
    insight: 'En bref',
  },
  titles: {
    'morning-piano': 'Piano du matin',
    'market-drums': 'Tambours du marché',
    'paper-boat': 'Le bateau en papier',
    'glass-garden': 'Jardin de verre',
    'night-market': 'Affiche du marché de nuit',
    'trip-planner': 'Planificateur de voyage',
    'patient-tutor': 'Professeur patient',
    'kitchen-coach': 'Coach de cuisine',
    'morning-light': 'Commencer la journée par la lumière',
    'better-notes': 'Des notes qui restent',
    'short-breaks': 'Petites pauses, esprit clair',
  },
};
