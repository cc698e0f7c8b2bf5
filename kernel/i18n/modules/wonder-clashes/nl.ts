/*
 * Contains the Dutch wording of six debates, each with a question and two answers that contradict
 * each other; its imports serve type checking alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * The letters a and b are tied to the order of the options. In trip, a enjoys the anticipation
 * that comes with planning, while b says the finest places are on no list, which suits simply
 * going.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Raam of gangpad?',
    a: 'Vliegen zonder wolken kijken, wat heb je eraan?',
    b: 'Vrijheid is nooit over iemand heen klimmen.',
  },
  story: {
    question: 'Het boek of de film?',
    a: 'In mijn hoofd is elke rol perfect bezet.',
    b: 'Twee uur, popcorn, en samen huilen.',
  },
  hours: {
    question: 'Ochtendmens of nachtuil?',
    a: 'De beste ideeën komen als iedereen nog slaapt.',
    b: 'Pas na middernacht is de wereld echt stil.',
  },
  journey: {
    question: 'Naar het verleden of de toekomst?',
    a: 'Ik wil oma horen lachen toen ze twintig was.',
    b: 'Ik wil weten hoe het allemaal afloopt.',
  },
  boss: {
    question: 'Zijn katten goede bazen?',
    a: 'Duidelijke doelen, lange pauzes, geen gebabbel.',
    b: 'Ze zouden elk plan van tafel duwen.',
  },
  trip: {
    question: 'De reis plannen of gewoon gaan?',
    a: 'Voorpret is de halve pret.',
    b: 'De mooiste plekken staan op geen enkele lijst.',
  },
};
