/*
 * Dutch texts for eight app ideas, each with a title, a teaser and a request to build the app.
 * Structure comes from the English texts by way of a type, so the compiler can check keys here but
 * not whether a sentence still says the same thing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Teasers address the reader as je, and prompts open with Maak and speak as ik, because the reader
 * is the one asking. The dinner teaser uses the curly marks ‘ and ’; straight ones would close the
 * string literal unless escaped. The accents in Eén mark the numeral one, as opposed to the
 * article een, so they carry meaning and should survive edits.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Tuin van goed nieuws',
    desc: 'Al het goede wordt een bloem',
    prompt:
      'Maak een kleine webapp: ik noteer elke dag iets goeds en het groeit als bloem in een tuin.',
  },
  dinner: {
    title: 'Eetdobbelstenen',
    desc: 'Nooit meer ‘Wat eten we?’',
    prompt:
      'Maak een kleine webapp met drie dobbelstenen: gerecht, bijgerecht en kruid. Eén tik bepaalt het eten.',
  },
  tea: {
    title: 'Een beleefde theetimer',
    desc: 'Hij neuriet in plaats van te piepen',
    prompt: 'Maak een timer voor vijf soorten thee die eindigt met een zachte melodie.',
  },
  stars: {
    title: 'Je eigen sterrenbeelden',
    desc: 'Verbind sterren en geef ze een naam',
    prompt:
      'Maak een kleine webapp met een nachthemel: ik verbind sterren, geef de figuur een naam en hij blijft.',
  },
  plants: {
    title: 'Plantenvertaler',
    desc: 'Je varen heeft iets te zeggen',
    prompt:
      'Maak een kleine webapp voor mijn kamerplanten: elke plant zegt in eigen woorden wanneer hij water wil.',
  },
  excuses: {
    title: 'Beleefde smoesjes',
    desc: 'Onschuldig, absurd, goed opgevoed',
    prompt:
      'Maak een kleine webapp die bij elke tik een onschuldig, absurd en beleefd smoesje verzint.',
  },
  piano: {
    title: 'Regenpiano',
    desc: 'Elke druppel is een noot',
    prompt:
      'Maak een kleine webapp waarin druppels vallen en elke druppel die ik aantik een noot speelt.',
  },
  stones: {
    title: 'Zakstenen',
    desc: 'Sorteer je zorgen op gewicht',
    prompt:
      'Maak een kleine webapp: ik schrijf zorgen op stenen, sorteer ze op gewicht en laat er een los.',
  },
};
