/*
 * Stores the Dutch wonder picks, a static object whose shape follows the English texts and whose
 * strings are all written out in full, without placeholders.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * The accents in "één motief, één adem" and "Eén regel" mark the number one; plain "een" would
 * read as the article "a" and lose the limit. Prompts say "ik" and "mijn", the display text "je".
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Uitgekozen',
  signature: {
    title: 'Een eigen klankmerk',
    body: 'Twee seconden waarmee al je werk begint',
    prompt:
      'Maak een klankmerk van twee seconden voor mijn werk: één motief, één adem, zacht en makkelijk te herkennen.',
  },
  threeframe: {
    title: 'Je stopzin in drie plaatjes',
    body: 'Wat je altijd zegt, is al een verhaal',
    prompt:
      'Neem een zin die ik altijd zeg en teken hem in drie plaatjes: ervoor, het moment zelf en de stilte erna.',
  },
  dossier: {
    title: 'Een dossier voor een grote vraag',
    body: 'Eén regel als ze opduikt, geen haast',
    prompt:
      'Open een dossier over een vraag die blijft terugkomen: de vraag, drie zekerheden, twee twijfels en een lege conclusie.',
  },
  collision: {
    title: 'Orkestdirectie × gedistribueerde consensus',
    body: 'Byzantijnse fouttolerantie als meerstemmige delen',
    prompt: 'Schrijf een essay dat orkestdirectie toepast op gedistribueerde netwerken.',
  },
};
