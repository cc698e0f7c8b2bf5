/*
 * Gives the German wording for a label and four suggestions, each with a title and body to read
 * and a longer prompt that states the request in full; the type-only import of WONDER_PICKS_TEXTS
 * lets the compiler check the shape without loading the English module.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Numbers in a prompt are part of the request and must match the visible text and the English
 * source: two seconds for signature, three pictures for threeframe, and three certainties, two
 * doubts and an empty conclusion for dossier. Prompts speak as the user ('Mach mir'), while titles
 * and bodies address the user with the informal 'du' and 'dein'.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Auswahl',
  signature: {
    title: 'Ein eigenes Klangzeichen',
    body: 'Zwei Sekunden, mit denen alles von dir beginnt',
    prompt:
      'Mach mir ein Klangzeichen von zwei Sekunden für meine Werke: ein Motiv, ein Atemzug, leise und leicht zu erkennen.',
  },
  threeframe: {
    title: 'Dein Spruch in drei Bildern',
    body: 'Was du immer sagst, ist schon eine Geschichte',
    prompt:
      'Nimm einen Satz, den ich ständig sage, und zeichne ihn in drei Bildern: davor, der Moment selbst und die Stille danach.',
  },
  dossier: {
    title: 'Eine Akte für eine große Frage',
    body: 'Eine Zeile, wenn sie auftaucht – keine Eile',
    prompt:
      'Leg eine Akte zu einer Frage an, die mich nicht loslässt: die Frage, drei Gewissheiten, zwei Zweifel, das Fazit bleibt leer.',
  },
  collision: {
    title: 'Dirigieren × verteilter Konsens',
    body: 'Byzantinische Fehlertoleranz als mehrstimmiger Satz',
    prompt:
      'Schreib einen Essay, der das Dirigieren eines Orchesters auf verteilte Netze überträgt.',
  },
};
