/*
 * English tag labels and card titles, which also provide the type that the translations are
 * checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Adding or renaming a key here changes that type, so the translations must follow. The hyphenated
 * title keys are identifiers, not display text.
 */
export const EXPLORE_CARDS_TEXTS = defineTexts('exploreCards', {
  tags: {
    featured: 'Featured',
    app: 'App',
    music: 'Music',
    theater: 'Series',
    art: 'Digital art',
    agent: 'Assistant',
    insight: 'Briefs',
  },
  // Of the pieces that come with the app.
  titles: {
    'morning-piano': 'Morning Piano',
    'market-drums': 'Market Drums',
    'paper-boat': 'The Paper Boat',
    'glass-garden': 'Glass Garden',
    'night-market': 'Night Market Poster',
    'trip-planner': 'Trip Planner',
    'patient-tutor': 'Patient Tutor',
    'kitchen-coach': 'Kitchen Coach',
    'morning-light': 'Start the day with light',
    'better-notes': 'Notes that stay with you',
    'short-breaks': 'Short breaks, clear head',
  },
});
