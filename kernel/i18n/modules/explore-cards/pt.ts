/*
 * Portuguese tag labels and card titles for explore; the ./en import is type-only and leaves no
 * runtime dependency.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Spelling is Brazilian, as in "Planejador". Titles need not be literal: 'kitchen-coach' is a
 * kitchen helper here.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Destaque',
    app: 'App',
    music: 'Música',
    theater: 'Séries',
    art: 'Arte digital',
    agent: 'Assistente',
    insight: 'Resumos',
  },
  titles: {
    'morning-piano': 'Piano da manhã',
    'market-drums': 'Tambores do mercado',
    'paper-boat': 'O barco de papel',
    'glass-garden': 'Jardim de vidro',
    'night-market': 'Cartaz do mercado noturno',
    'trip-planner': 'Planejador de viagens',
    'patient-tutor': 'Professor paciente',
    'kitchen-coach': 'Ajudante de cozinha',
    'morning-light': 'Comece o dia com luz',
    'better-notes': 'Anotações que ficam',
    'short-breaks': 'Pausas curtas, mente clara',
  },
};
