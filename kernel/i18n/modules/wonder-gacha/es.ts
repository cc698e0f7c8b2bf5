/*
 * Spanish texts for eight app ideas, each pairing a short title and teaser with a longer request
 * to build the app. The compiler checks the object against a type taken from the English texts,
 * but the meaning of each sentence has to be kept in step by hand.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Teasers address the reader as tú (Tu helecho), and prompts turn to the first person (anoto,
 * escribo) because the reader is the one asking. Quoted speech sits in « and » with no inner
 * spaces, and the question keeps its opening ¿. Numbers are part of the request: three dice for
 * dinner, five kinds of tea for the timer.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Jardín de buenas noticias',
    desc: 'Cada cosa buena se vuelve flor',
    prompt: 'Crea una pequeña app web: anoto una cosa buena al día y crece como flor en un jardín.',
  },
  dinner: {
    title: 'Dados de la cena',
    desc: 'Nunca más «¿Qué cenamos?»',
    prompt:
      'Crea una pequeña app web con tres dados: plato, guarnición y especia. Un toque decide la cena.',
  },
  tea: {
    title: 'Un temporizador de té educado',
    desc: 'Tararea en vez de pitar',
    prompt: 'Crea un temporizador para cinco tipos de té que termine con una melodía suave.',
  },
  stars: {
    title: 'Tus propias constelaciones',
    desc: 'Une estrellas y ponles nombre',
    prompt:
      'Crea una pequeña app web con un cielo nocturno: uno estrellas, pongo nombre a la figura y se queda.',
  },
  plants: {
    title: 'Traductor de plantas',
    desc: 'Tu helecho tiene algo que decir',
    prompt:
      'Crea una pequeña app web para mis plantas: cada una me dice con sus palabras cuándo quiere agua.',
  },
  excuses: {
    title: 'Excusas corteses',
    desc: 'Inofensivas, absurdas, educadas',
    prompt:
      'Crea una pequeña app web que invente con cada toque una excusa inofensiva, absurda y cortés.',
  },
  piano: {
    title: 'Piano de lluvia',
    desc: 'Cada gota es una nota',
    prompt: 'Crea una pequeña app web donde caen gotas y cada una que toco suena como una nota.',
  },
  stones: {
    title: 'Piedras de bolsillo',
    desc: 'Ordena tus preocupaciones por peso',
    prompt:
      'Crea una pequeña app web: escribo preocupaciones en piedras, las ordeno por peso y suelto una.',
  },
};
