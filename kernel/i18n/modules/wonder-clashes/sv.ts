/*
 * Delivers the Swedish wording of six debates, each with a question and a line for both camps,
 * checked against a type taken from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Translate each entry as a unit, because a and b rely on the order used in the question: in
 * hours, a speaks for the morning person with ideas before others wake, and b for the night owl
 * after midnight.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Fönsterplats eller mittgång?',
    a: 'Att flyga utan att titta på molnen är bara att sitta.',
    b: 'Frihet är att aldrig klättra över en främling.',
  },
  story: {
    question: 'Boken eller filmen?',
    a: 'I mitt huvud är rollistan alltid perfekt.',
    b: 'Två timmar, popcorn, och alla gråter ihop.',
  },
  hours: {
    question: 'Morgonpigg eller nattuggla?',
    a: 'De bästa idéerna kommer innan någon har vaknat.',
    b: 'Världen blir tyst först efter midnatt.',
  },
  journey: {
    question: 'Besöka dåtiden eller framtiden?',
    a: 'Jag vill höra mormor skratta när hon var tjugo.',
    b: 'Jag vill veta hur allt slutar.',
  },
  boss: {
    question: 'Skulle katter bli bra chefer?',
    a: 'Tydliga mål, långa pauser, inget kallprat.',
    b: 'De skulle putta ner varje plan från bordet.',
  },
  trip: {
    question: 'Planera resan eller bara åka?',
    a: 'Halva glädjen är att längta.',
    b: 'De bästa ställena står aldrig på listan.',
  },
};
