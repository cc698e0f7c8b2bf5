/*
 * Swedish wording for a set of categories and two element lists, checked at compile time against a
 * type derived from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Keys are identifiers and stay in English; only values are translated. A value can be narrower
 * than its key: train reads as a night train, tide as ebb.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Plats',
    nature: 'Natur',
    sound: 'Ljud',
    craft: 'Hantverk',
    light: 'Ljus',
    game: 'Spel',
  },
  elementsA: {
    lighthouse: 'Fyr',
    train: 'Nattåg',
    teahouse: 'Tehus',
    beehive: 'Bikupa',
    orchestra: 'Orkester',
    greenhouse: 'Växthus',
    library: 'Bibliotek',
    tide: 'Ebb',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Mossa',
    chess: 'Schack',
    stamps: 'Frimärken',
    clockwork: 'Urverk',
    fog: 'Dimma',
  },
};
