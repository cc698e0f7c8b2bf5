/*
 * Dutch tag labels and card titles for explore, kept in a plain object with no logic.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * The theater key is shown as "Series" and insight as "Briefings", so the key is an identifier and
 * not a hint for the wording.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Uitgelicht',
    app: 'App',
    music: 'Muziek',
    theater: 'Series',
    art: 'Digitale kunst',
    agent: 'Assistent',
    insight: 'Briefings',
  },
  titles: {
    'morning-piano': 'Piano in de ochtend',
    'market-drums': 'Markttrommels',
    'paper-boat': 'Het papieren bootje',
    'glass-garden': 'Glazen tuin',
    'night-market': 'Nachtmarktposter',
    'trip-planner': 'Reisplanner',
    'patient-tutor': 'Geduldige leraar',
    'kitchen-coach': 'Keukencoach',
    'morning-light': 'Begin de dag met licht',
    'better-notes': 'Notities die blijven hangen',
    'short-breaks': 'Korte pauzes, helder hoofd',
  },
};
