/*
 * Holds the Spanish wonder quests as constant text, with its keys bound at compile time to those
 * of the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Most descriptions set a size for the work: thirty seconds, ten seconds, four panels, five lines.
 * These limits are part of the task and agree with the English, so change a number in every
 * language or in none.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Imagen',
    title: 'Una puerta para el ratón',
    description: 'Dibuja la puerta más pequeña de la ciudad e insinúa quién vive detrás',
  },
  kettle: {
    badge: 'Música',
    title: 'Obertura de tetera',
    description: 'Treinta segundos de música que empiezan con una tetera hirviendo',
  },
  sock: {
    badge: 'Vídeo',
    title: 'Adónde van los calcetines',
    description: 'Un corto de diez segundos sobre la gran aventura de un calcetín perdido',
  },
  bus: {
    badge: 'Cómic',
    title: 'El héroe del bus nueve',
    description: 'Cuatro viñetas sobre alguien que salva la mañana con un billete de sobra',
  },
  moon: {
    badge: 'Texto',
    title: 'Una carta a la luna',
    description: 'Cinco líneas sobre lo que se ha perdido aquí abajo últimamente',
  },
  plant: {
    badge: 'App',
    title: 'Una radio para plantas',
    description: 'Una pequeña app que saluda a tus plantas y te recuerda regarlas',
  },
};
