/*
 * Swedish tag labels and card titles for explore, typed from the ./en table without loading it at
 * runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Some titles take the definite form, such as "Pappersbåten" (the paper boat) and
 * "Reseplaneraren"; insight is shown as "overviews".
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Utvalt',
    app: 'App',
    music: 'Musik',
    theater: 'Serier',
    art: 'Digital konst',
    agent: 'Assistent',
    insight: 'Översikter',
  },
  titles: {
    'morning-piano': 'Morgonpiano',
    'market-drums': 'Marknadstrummor',
    'paper-boat': 'Pappersbåten',
    'glass-garden': 'Glasträdgården',
    'night-market': 'Nattmarknadsaffisch',
    'trip-planner': 'Reseplaneraren',
    'patient-tutor': 'Den tålmodiga läraren',
    'kitchen-coach': 'Kökscoachen',
    'morning-light': 'Börja dagen med ljus',
    'better-notes': 'Anteckningar som stannar kvar',
    'short-breaks': 'Korta pauser, klart huvud',
  },
};
