/*
 * Provides German labels for six categories and two sets of eight elements.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Translations follow the English values rather than the keys: train reads "Night train" in en.ts,
 * hence Nachtzug, and tide reads "Low tide", hence Ebbe.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Ort',
    nature: 'Natur',
    sound: 'Klang',
    craft: 'Handwerk',
    light: 'Licht',
    game: 'Spiel',
  },
  elementsA: {
    lighthouse: 'Leuchtturm',
    train: 'Nachtzug',
    teahouse: 'Teehaus',
    beehive: 'Bienenstock',
    orchestra: 'Orchester',
    greenhouse: 'Gewächshaus',
    library: 'Bibliothek',
    tide: 'Ebbe',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Moos',
    chess: 'Schach',
    stamps: 'Briefmarken',
    clockwork: 'Uhrwerk',
    fog: 'Nebel',
  },
};
