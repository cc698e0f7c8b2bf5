/*
 * German tag labels and titles for the explore cards, with their nesting taken from the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * A tag's key need not match its label: theater reads 'Serien' and insight 'Briefings'. Keep the
 * keys as they are when the wording changes.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Ausgewählt',
    app: 'App',
    music: 'Musik',
    theater: 'Serien',
    art: 'Digitale Kunst',
    agent: 'Assistent',
    insight: 'Briefings',
  },
  titles: {
    'morning-piano': 'Klavier am Morgen',
    'market-drums': 'Markttrommeln',
    'paper-boat': 'Das Papierboot',
    'glass-garden': 'Gläserner Garten',
    'night-market': 'Nachtmarkt-Plakat',
    'trip-planner': 'Reiseplaner',
    'patient-tutor': 'Geduldiger Lehrer',
    'kitchen-coach': 'Küchencoach',
    'morning-light': 'Beginn den Tag mit Licht',
    'better-notes': 'Notizen, die hängen bleiben',
    'short-breaks': 'Kurze Pausen, klarer Kopf',
  },
};
