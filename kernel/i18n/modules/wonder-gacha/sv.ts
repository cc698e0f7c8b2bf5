/*
 * Swedish texts for eight app ideas, each with a title, a teaser and a request to build the app.
 * The annotation ties the object to the English structure, and the imports behind it vanish on
 * compilation, leaving only the strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Prompts open with Gör and speak as jag, the reader's own voice; teasers address the reader as du
 * (Din ormbunke). Swedish quotes open and close with the same mark ”, so the dinner teaser is
 * right without a mirrored opening sign. Webbapp is the term for web app in the prompts; the tea
 * prompt asks just for a timer and leaves the word out.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'En trädgård av goda nyheter',
    desc: 'Allt gott blir en blomma',
    prompt:
      'Gör en liten webbapp: jag skriver in något bra varje dag och det växer som en blomma i en trädgård.',
  },
  dinner: {
    title: 'Middagstärningar',
    desc: 'Aldrig mer ”Vad ska vi äta?”',
    prompt:
      'Gör en liten webbapp med tre tärningar: rätt, tillbehör och krydda. Ett tryck bestämmer middagen.',
  },
  tea: {
    title: 'En artig tetimer',
    desc: 'Den nynnar i stället för att pipa',
    prompt: 'Gör en timer för fem sorters te som slutar med en mjuk melodi.',
  },
  stars: {
    title: 'Egna stjärnbilder',
    desc: 'Bind ihop stjärnor och namnge dem',
    prompt:
      'Gör en liten webbapp med natthimmel: jag binder ihop stjärnor, ger figuren ett namn och den blir kvar.',
  },
  plants: {
    title: 'Växttolk',
    desc: 'Din ormbunke har något att säga',
    prompt:
      'Gör en liten webbapp för mina krukväxter: var och en säger med egna ord när den vill ha vatten.',
  },
  excuses: {
    title: 'Artiga ursäkter',
    desc: 'Ofarliga, absurda, väluppfostrade',
    prompt:
      'Gör en liten webbapp som vid varje tryck hittar på en ofarlig, absurd och artig ursäkt.',
  },
  piano: {
    title: 'Regnpiano',
    desc: 'Varje droppe är en ton',
    prompt:
      'Gör en liten webbapp där droppar faller och varje droppe jag trycker på spelar en ton.',
  },
  stones: {
    title: 'Fickstenar',
    desc: 'Sortera dina bekymmer efter vikt',
    prompt:
      'Gör en liten webbapp: jag skriver bekymmer på stenar, sorterar dem efter vikt och släpper en.',
  },
};
