/*
 * Holds the German text for five creative example cards, each pairing short display copy with a
 * longer prompt, under the keys of the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * The prompts carry details the short lines leave out: in rain, desc mentions just an umbrella
 * while prompt makes it yellow and sets the scene at night. Change both together, or the card will
 * promise something other than its prompt describes.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Porträt',
    title: 'Fensterlicht',
    desc: 'Ein Gesicht, ein Fenster, keine Tricks',
    prompt:
      'Ein Porträt neben einem hohen Fenster: weiches Tageslicht von links, schlichter dunkler Hintergrund, ruhige Augen',
  },
  desk: {
    tag: 'Kleine Welt',
    title: 'Eine Stadt auf dem Tisch',
    desc: 'Papierhäuser und eine Lampe als Sonne',
    prompt:
      'Eine winzige Papierstadt auf einem Holztisch: Die Lampe ist die Sonne, und ein Mensch geht nach Hause',
  },
  rain: {
    tag: 'Film',
    title: 'Regen, ganz langsam',
    desc: 'Ein Schirm überquert die Straße',
    prompt: 'Eine kurze Zeitlupe: Regen bei Nacht, ein gelber Schirm überquert eine leere Straße',
  },
  roof: {
    tag: 'Comic',
    title: 'Nacht auf dem Dach',
    desc: 'Zwei Freunde und ein Teleskop',
    prompt:
      'Eine Comicseite: Zwei Freunde finden nachts auf dem Dach mit einem alten Teleskop einen neuen Stern',
  },
  teapot: {
    tag: 'Stillleben',
    title: 'Teekanne als Star',
    desc: 'Alte Dinge im besten Licht',
    prompt:
      'Eine alte, verbeulte Teekanne, gezeigt wie ein Juwel: schwarzer Grund, eine Lichtkante, etwas Dampf',
  },
};
