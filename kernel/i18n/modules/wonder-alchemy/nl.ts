/*
 * Carries the Dutch text for five creative example cards, combining brief display lines with full
 * scene prompts under the English definition's keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * The accents in “Eén” and “één” mark the number one rather than the article “een”, so dropping
 * them loses the stress on a single face, window or umbrella. In “’s nachts” the curly apostrophe
 * keeps the single-quoted string open; a straight one would close it.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Portret',
    title: 'Raamlicht',
    desc: 'Eén gezicht, één raam, geen trucs',
    prompt:
      'Een portret naast een hoog raam: zacht daglicht van links, effen donkere achtergrond, rustige ogen',
  },
  desk: {
    tag: 'Mini-wereld',
    title: 'Een stad op je bureau',
    desc: 'Papieren huizen, een lamp als zon',
    prompt:
      'Een piepkleine papieren stad op een houten bureau: de lamp is de zon en iemand loopt naar huis',
  },
  rain: {
    tag: 'Film',
    title: 'Regen, heel langzaam',
    desc: 'Eén paraplu steekt over',
    prompt:
      'Een kort shot in slow motion: regen in de nacht, één gele paraplu steekt een lege straat over',
  },
  roof: {
    tag: 'Strip',
    title: 'Nacht op het dak',
    desc: 'Twee vrienden en een telescoop',
    prompt:
      'Een strippagina: twee vrienden op een dak vinden ’s nachts een nieuwe ster met een oude telescoop',
  },
  teapot: {
    tag: 'Stilleven',
    title: 'Een theepot als ster',
    desc: 'Oude dingen in het beste licht',
    prompt:
      'Een oude gedeukte theepot, getoond als een juweel: zwarte ondergrond, één rand licht, wat stoom',
  },
};
