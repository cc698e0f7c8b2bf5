/*
 * Provides the Spanish text for five creative example cards, from a window portrait to a teapot
 * still life, keyed like the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Prompts are self-contained and do not lean on the title or desc: desk repeats the paper city,
 * the table and the lamp as the sun, though desc already names the houses and lamp. Keep that
 * repetition when editing, since the prompt alone must still describe the scene.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Retrato',
    title: 'Luz de ventana',
    desc: 'Una cara, una ventana, sin trucos',
    prompt:
      'Un retrato junto a una ventana alta: luz suave desde la izquierda, fondo oscuro liso, mirada tranquila',
  },
  desk: {
    tag: 'Mundo mini',
    title: 'Una ciudad en la mesa',
    desc: 'Casas de papel y una lámpara de sol',
    prompt:
      'Una ciudad diminuta de papel sobre una mesa de madera: la lámpara es el sol y alguien vuelve a casa',
  },
  rain: {
    tag: 'Cine',
    title: 'Lluvia, muy despacio',
    desc: 'Un paraguas cruza la calle',
    prompt:
      'Un plano corto a cámara lenta: lluvia de noche, un paraguas amarillo cruza una calle vacía',
  },
  roof: {
    tag: 'Cómic',
    title: 'Noche en la azotea',
    desc: 'Dos amigos y un telescopio',
    prompt:
      'Una página de cómic: dos amigos en una azotea descubren de noche una estrella con un telescopio viejo',
  },
  teapot: {
    tag: 'Bodegón',
    title: 'Una tetera estrella',
    desc: 'Lo viejo con la mejor luz',
    prompt:
      'Una tetera vieja y abollada, mostrada como una joya: fondo negro, un filo de luz, algo de vapor',
  },
};
