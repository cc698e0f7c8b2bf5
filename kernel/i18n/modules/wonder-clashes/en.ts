/*
 * Defines the English texts for six light-hearted debates and passes them to defineTexts; the type
 * of the result is what the translations are checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The name 'wonderClashes' matches the export name used in the translations. In each entry, a
 * backs the first side and b the second; for boss, a yes-no question, a means yes and b means no.
 */
export const WONDER_CLASHES_TEXTS = defineTexts('wonderClashes', {
  seat: {
    question: 'Window seat or aisle seat?',
    a: 'The clouds are the whole point of flying.',
    b: 'Freedom is never climbing over a stranger.',
  },
  story: {
    question: 'The book or the film?',
    a: 'In my head the cast is always perfect.',
    b: 'Two hours, popcorn, and we all cry together.',
  },
  hours: {
    question: 'Early bird or night owl?',
    a: 'The best ideas come before anybody is awake.',
    b: 'The world only gets quiet after midnight.',
  },
  journey: {
    question: 'Visit the past or the future?',
    a: 'I want to hear my grandmother laugh at twenty.',
    b: 'I want to know how it all turns out.',
  },
  boss: {
    question: 'Would cats make good bosses?',
    a: 'Clear goals, long breaks, no small talk.',
    b: 'They would push every plan off the table.',
  },
  trip: {
    question: 'Plan the trip or just go?',
    a: 'Half the joy is looking forward to it.',
    b: 'The best places are never on the list.',
  },
});
