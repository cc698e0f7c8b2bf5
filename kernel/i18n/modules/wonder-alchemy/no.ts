/*
 * Gives the Norwegian text for five creative example cards, arranged by the type of the English
 * definition and containing no logic.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * In the rain card, desc stresses a single umbrella with the accented “Én”, while prompt uses the
 * plain article and adds the colour, the night and the empty street. The prompt therefore stays
 * the fuller of the two, and edits to the scene belong there first.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Portrett',
    title: 'Vinduslys',
    desc: 'Ett ansikt, ett vindu, ingen triks',
    prompt:
      'Et portrett ved et høyt vindu: mykt dagslys fra venstre, enkel mørk bakgrunn, rolige øyne',
  },
  desk: {
    tag: 'Liten verden',
    title: 'En by på pulten',
    desc: 'Papirhus og en lampe som sol',
    prompt: 'En bitte liten papirby på en trepult: lampen er solen, og noen går hjem',
  },
  rain: {
    tag: 'Film',
    title: 'Regn, veldig sakte',
    desc: 'Én paraply krysser gaten',
    prompt: 'En kort scene i sakte film: regn om natten, en gul paraply krysser en tom gate',
  },
  roof: {
    tag: 'Tegneserie',
    title: 'Natt på taket',
    desc: 'To venner og et teleskop',
    prompt:
      'En tegneserieside: to venner på et tak finner om natten en ny stjerne med et gammelt teleskop',
  },
  teapot: {
    tag: 'Stilleben',
    title: 'En tekanne som stjerne',
    desc: 'Gamle ting i beste lys',
    prompt: 'En gammel, bulkete tekanne, vist som en juvel: svart bunn, en kant av lys, litt damp',
  },
};
