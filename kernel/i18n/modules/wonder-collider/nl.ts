/*
 * Provides Dutch labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Mist is the Dutch word for fog and Kas here means greenhouse. Eb covers "Low tide" in one word,
 * so the key tide alone would mislead.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Plek',
    nature: 'Natuur',
    sound: 'Geluid',
    craft: 'Ambacht',
    light: 'Licht',
    game: 'Spel',
  },
  elementsA: {
    lighthouse: 'Vuurtoren',
    train: 'Nachttrein',
    teahouse: 'Theehuis',
    beehive: 'Bijenkorf',
    orchestra: 'Orkest',
    greenhouse: 'Kas',
    library: 'Bibliotheek',
    tide: 'Eb',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Mos',
    chess: 'Schaken',
    stamps: 'Postzegels',
    clockwork: 'Uurwerk',
    fog: 'Mist',
  },
};
