/*
 * Norwegian texts for eight app ideas, each with a title, a teaser and a request to build the app.
 * Nothing is computed: the module exports one constant, and its link to the English texts exists
 * only at compile time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Prompts open with Lag and speak as jeg, while titles and teasers talk to the reader (Bregnen
 * din, Dine egne). The dinner teaser quotes with « and » without the inner spaces that French
 * uses. The accent in én at the end of the stones prompt marks the numeral, so exactly one worry
 * is let go. Nettapp is the term used for web app throughout.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'En hage av gode nyheter',
    desc: 'Alt godt blir en blomst',
    prompt:
      'Lag en liten nettapp: jeg skriver inn noe bra hver dag, og det vokser som en blomst i en hage.',
  },
  dinner: {
    title: 'Middagsterninger',
    desc: 'Aldri mer «Hva skal vi spise?»',
    prompt:
      'Lag en liten nettapp med tre terninger: rett, tilbehør og krydder. Ett trykk bestemmer middagen.',
  },
  tea: {
    title: 'En høflig tetimer',
    desc: 'Den nynner i stedet for å pipe',
    prompt: 'Lag en timer for fem typer te som slutter med en myk melodi.',
  },
  stars: {
    title: 'Dine egne stjernebilder',
    desc: 'Bind sammen stjerner og gi dem navn',
    prompt:
      'Lag en liten nettapp med nattehimmel: jeg binder sammen stjerner, gir figuren et navn, og den blir.',
  },
  plants: {
    title: 'Plantetolk',
    desc: 'Bregnen din har noe å si',
    prompt:
      'Lag en liten nettapp for stueplantene mine: hver av dem sier med egne ord når den vil ha vann.',
  },
  excuses: {
    title: 'Høflige unnskyldninger',
    desc: 'Harmløse, absurde, veloppdragne',
    prompt:
      'Lag en liten nettapp som ved hvert trykk finner på en harmløs, absurd og høflig unnskyldning.',
  },
  piano: {
    title: 'Regnpiano',
    desc: 'Hver dråpe er en tone',
    prompt:
      'Lag en liten nettapp der dråper faller, og hver dråpe jeg trykker på, spiller en tone.',
  },
  stones: {
    title: 'Lommesteiner',
    desc: 'Sorter bekymringene etter vekt',
    prompt:
      'Lag en liten nettapp: jeg skriver bekymringer på steiner, sorterer dem etter vekt og slipper én.',
  },
};
