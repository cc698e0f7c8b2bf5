/*
 * Holds the Spanish version of the fourteen suggestions in a single typed constant; nothing is
 * computed here. Within an entry, kicker, title and body are short teaser lines, while prompt
 * spells out the full task in the voice of the person asking. The annotation ties the object to
 * the type of the English ALMANAC_TEXTS through TextsOf, which makes the English table the place
 * where a structural change begins. Since the imports carry types alone, this module has no
 * run-time dependency on that table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * The teaser lines and the prompt of an entry describe the same thing, so edit them as a unit. In
 * street, the body's four panels and one surprise mean four panels in total, because the prompt
 * puts the surprise in the last one. In galaxy, twelve names and twelve stories match twelve stars
 * with one line each. Prompts use the informal tú imperative (Crea, Dibuja, Haz), and a new one
 * should keep that form. Questions need both marks, as in the split title and the parallel kicker.
 * Keys such as echo, a news summary, are not translated.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Concentración',
    title: 'Un temporizador que respira',
    body: '25 minutos de trabajo y un respiro',
    prompt:
      'Crea un temporizador de concentración: 25 minutos de trabajo, 5 de descanso y un círculo que crece y encoge como una respiración lenta.',
  },
  prototype: {
    kicker: 'Póster',
    title: 'Una ciudad tranquila de noche',
    body: 'Una ventana encendida, azul suave, mucho cielo',
    prompt:
      'Dibuja un póster de una ciudad tranquila de noche: una ventana encendida, azules suaves, mucho cielo vacío y ningún texto.',
  },
  split: {
    kicker: 'Amigos',
    title: '¿Quién le debe a quién?',
    body: 'Anota los gastos y listo',
    prompt:
      'Crea una pequeña app para dividir gastos entre amigos: pones nombres e importes y muestra quién paga a quién con los menos pagos posibles.',
  },
  overture: {
    kicker: 'Mañana',
    title: 'Música para despertar',
    body: 'Empieza suave y acaba luminosa',
    prompt:
      'Compón una pieza de un minuto para despertar: piano y cuerdas suaves, tranquila al principio y luminosa al final.',
  },
  street: {
    kicker: 'Cómic',
    title: 'El gato de la tienda',
    body: 'Cuatro viñetas y una sorpresa',
    prompt:
      'Dibuja un cómic de cuatro viñetas sobre un gato que lleva la tienda de la esquina. La última trae una sorpresa.',
  },
  frequency: {
    kicker: 'Correr',
    title: 'Ritmo para el último kilómetro',
    body: 'Rápido, constante, sin voz',
    prompt:
      'Compón un ritmo para correr: 160 pulsaciones por minuto, batería constante, bajo cálido y sin voz.',
  },
  manual: {
    kicker: 'Manual',
    title: 'Manual para un domingo de lluvia',
    body: 'Siete pasos para un buen día en casa',
    prompt: 'Escribe un manual divertido para un domingo de lluvia en casa, en siete pasos cortos.',
  },
  silent: {
    kicker: 'Cortometraje',
    title: 'Una película sin palabras',
    body: 'Dos desconocidos, un paraguas',
    prompt:
      'Haz un corto mudo: dos desconocidos comparten un paraguas bajo la lluvia. Luz cálida, cámara lenta.',
  },
  parallel: {
    kicker: '¿Y si…?',
    title: 'El otro tren',
    body: 'Una pequeña decisión, otra vida',
    prompt:
      'Escribe un cuento corto sobre la vida que habría tenido si aquel día hubiera tomado el otro tren.',
  },
  echo: {
    kicker: 'Noticias',
    title: 'La semana en cinco líneas',
    body: 'Lo nuevo, en palabras sencillas',
    prompt:
      'Resume en cinco frases sencillas las novedades tecnológicas de esta semana y por qué importan.',
  },
  stranger: {
    kicker: 'Una carta',
    title: 'Carta a alguien desconocido',
    body: 'Palabras amables para alguien del autobús',
    prompt:
      'Escribe una carta corta y amable a la persona desconocida que va sentada frente a mí en el autobús.',
  },
  fold: {
    kicker: 'Estaciones',
    title: 'Un año en diez segundos',
    body: 'Un árbol, cuatro estaciones',
    prompt:
      'Haz un vídeo de diez segundos de un árbol en las cuatro estaciones, siempre visto desde el mismo lugar.',
  },
  roam: {
    kicker: 'Al aire libre',
    title: 'Un paseo con misión',
    body: 'Diez cosas pequeñas que buscar',
    prompt: 'Escribe una lista de diez cosas pequeñas que buscar al pasear por cualquier ciudad.',
  },
  galaxy: {
    kicker: 'Cielo nocturno',
    title: 'Nombres para estrellas nuevas',
    body: 'Doce nombres, doce historias',
    prompt:
      'Inventa nombres para doce estrellas nuevas y cuenta en una línea de dónde viene cada uno.',
  },
};
