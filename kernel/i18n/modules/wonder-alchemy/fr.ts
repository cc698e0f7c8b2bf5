/*
 * Holds the French text for five creative example cards, with short labels beside full scene
 * prompts, typed from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Portrait',
    title: 'Lumière de fenêtre',
    desc: 'Un visage, une fenêtre, sans artifice',
    prompt:
      'Un portrait près d’une haute fenêtre\u00a0: lumière douce venant de gauche, fond sombre uni, regard calme',
  },
  desk: {
    tag: 'Petit monde',
    title: 'Une ville sur un bureau',
    desc: 'Maisons en papier, lampe pour soleil',
    prompt:
      'Une minuscule ville en papier sur un bureau en bois\u00a0: la lampe est le soleil, une personne rentre chez elle',
  },
  rain: {
    tag: 'Film',
    title: 'La pluie, très lentement',
    desc: 'Un parapluie traverse la rue',
    prompt:
      'Un court plan au ralenti\u00a0: pluie de nuit, un parapluie jaune traverse une rue vide',
  },
  roof: {
    tag: 'BD',
    title: 'Nuit sur le toit',
    desc: 'Deux amis et un télescope',
    prompt:
      'Une page de BD\u00a0: deux amis sur un toit, la nuit, trouvent une étoile nouvelle avec un vieux télescope',
  },
  teapot: {
    tag: 'Nature morte',
    title: 'Une théière vedette',
    desc: 'Le vieux sous son meilleur jour',
    prompt:
      'Une vieille théière cabossée, montrée comme un bijou\u00a0: fond noir, un liseré de lumière, un peu de vapeur',
  },
};
