/*
 * Gives the Spanish version of the capsule flow, from picking a moment to the finished plan. Two
 * kinds of text live side by side: titles, labels and hints that are read alone, and fragments
 * that the prompt template sets into a sentence. The fragments depend on the template's word order
 * and punctuation, so a change to either calls for rereading the combinations. The type imports
 * vanish at runtime and leave a plain object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Scenes bring their own article, and 'para' leaves it untouched: 'para el cumpleaños de un
 * amigo'. With 'a' or 'de' in its place, 'el' would have to contract to 'al' or 'del', which
 * simple substitution cannot do. Briefs leave out the subject ('Cabe en diez minutos', 'Dice algo
 * verdadero'), so they fit after a feminine 'una imagen' and a masculine 'un corto' alike. For
 * coding, the noun is more specific than the label: 'un prototipo de app' rather than 'Un
 * prototipo'.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Cápsulas para cada momento',
  sub: 'Elige un momento: dos toques y hay plan',
  flowSub: 'Dos toques para el tono, y en marcha',
  stepMood: 'Ánimo',
  stepShape: 'Forma',
  stepReady: 'Listo',
  moodTitle: '¿Con qué ánimo?',
  shapeTitle: '¿Qué forma?',
  readyTitle: 'Tu plan está listo',
  launch: 'En marcha',
  back: 'Atrás',
  restart: 'Elegir de nuevo',
  prompt: 'Haz {noun} para {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Hora de estudio',
      hint: 'Concentración que no agobia',
      scene: 'una hora de estudio',
      brief: 'Me ayuda a seguir y nunca pide atención.',
    },
    commute: {
      label: 'De camino',
      hint: 'Diez paradas, una idea',
      scene: 'un trayecto al trabajo',
      brief: 'Cabe en diez minutos y en una mano.',
    },
    gift: {
      label: 'Un regalito',
      hint: 'Para alguien que te cae bien',
      scene: 'el cumpleaños de un amigo',
      brief: 'Dice algo verdadero sobre nosotros dos.',
    },
    kickoff: {
      label: 'Arranque',
      hint: 'Un equipo se pone en marcha',
      scene: 'el primer día de un proyecto',
      brief: 'Después todos saben por qué vale la pena.',
    },
    postcard: {
      label: 'Postal',
      hint: 'Desde donde estás',
      scene: 'una amiga que vive lejos',
      brief: 'Lleva un lugar, un olor y una sorpresa.',
    },
    deepdive: {
      label: 'A fondo',
      hint: 'Una pregunta, hasta el final',
      scene: 'una pregunta que no me suelta',
      brief: 'Empieza fácil y termina donde nadie espera.',
    },
  },
  moods: {
    tender: {
      label: 'Tierno',
      hint: 'Detalle antes que veredicto',
      line: 'una voz tierna, detalle antes que veredicto, se permiten frases cortas',
    },
    cool: {
      label: 'Frío y claro',
      hint: 'Fuera los adjetivos',
      line: 'contenido y bien estructurado, sin adjetivos de sobra',
    },
    bright: {
      label: 'Luminoso',
      hint: 'Un poco de absurdo vale',
      line: 'luminoso y ágil, se agradece un poco de absurdo',
    },
  },
  shapes: {
    visual: {
      label: 'Una imagen',
      hint: 'Lo que se ve',
      noun: 'una imagen',
    },
    music: {
      label: 'Una pieza musical',
      hint: 'La versión que se oye',
      noun: 'una pieza musical',
    },
    manga: {
      label: 'Un storyboard',
      hint: 'La versión que se mira',
      noun: 'un storyboard',
    },
    video: {
      label: 'Un corto',
      hint: 'La versión que se mueve',
      noun: 'un corto',
    },
    notes: {
      label: 'Un texto',
      hint: 'La versión que se termina',
      noun: 'un texto',
    },
    coding: {
      label: 'Un prototipo',
      hint: 'La versión que se abre',
      noun: 'un prototipo de app',
    },
    assistant: {
      label: 'Un resumen',
      hint: 'La versión que se reutiliza',
      noun: 'un resumen',
    },
  },
};
