/*
 * Gives the German wording of six playful either-or or yes-no questions, each with two opposing
 * one-line answers. Only types are imported, so nothing else is loaded at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Order matters inside each entry: a speaks for the first option in the question and b for the
 * second. In seat, a defends the window and b the aisle; swapping the options means swapping the
 * answers.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Fensterplatz oder Gang?',
    a: 'Fliegen ohne Wolken gucken ist doch nur Sitzen.',
    b: 'Freiheit heißt, über niemanden klettern zu müssen.',
  },
  story: {
    question: 'Das Buch oder der Film?',
    a: 'In meinem Kopf ist jede Rolle perfekt besetzt.',
    b: 'Zwei Stunden, Popcorn, und alle weinen zusammen.',
  },
  hours: {
    question: 'Frühaufsteher oder Nachteule?',
    a: 'Die besten Ideen kommen, wenn alle noch schlafen.',
    b: 'Erst nach Mitternacht ist die Welt wirklich still.',
  },
  journey: {
    question: 'In die Vergangenheit oder in die Zukunft?',
    a: 'Ich möchte Oma mit zwanzig lachen hören.',
    b: 'Ich will wissen, wie das alles ausgeht.',
  },
  boss: {
    question: 'Wären Katzen gute Chefs?',
    a: 'Klare Ziele, lange Pausen, kein Small Talk.',
    b: 'Sie würden jeden Plan vom Tisch schubsen.',
  },
  trip: {
    question: 'Reise planen oder einfach los?',
    a: 'Die halbe Freude ist die Vorfreude.',
    b: 'Die besten Orte stehen auf keiner Liste.',
  },
};
