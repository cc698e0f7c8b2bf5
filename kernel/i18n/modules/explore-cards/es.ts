/*
 * Spanish tag labels and titles for the explore cards, checked at compile time against the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Titles are looked up by key, not by position, so 'paper-boat' gives 'El barco de papel' wherever
 * it stands. A changed key would no longer match its card.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Destacado',
    app: 'App',
    music: 'Música',
    theater: 'Series',
    art: 'Arte digital',
    agent: 'Asistente',
    insight: 'Resúmenes',
  },
  titles: {
    'morning-piano': 'Piano matinal',
    'market-drums': 'Tambores del mercado',
    'paper-boat': 'El barco de papel',
    'glass-garden': 'Jardín de cristal',
    'night-market': 'Cartel del mercado nocturno',
    'trip-planner': 'Planificador de viajes',
    'patient-tutor': 'Profesor paciente',
    'kitchen-coach': 'Ayudante de cocina',
    'morning-light': 'Empieza el día con luz',
    'better-notes': 'Notas que se quedan contigo',
    'short-breaks': 'Pausas cortas, mente clara',
  },
};
