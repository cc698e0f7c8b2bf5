/*
 * Provides Norwegian labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Fjære is low tide, in line with the English value, and Nattog is a night train; a bare word for
 * tide or train would lose that.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Sted',
    nature: 'Natur',
    sound: 'Lyd',
    craft: 'Håndverk',
    light: 'Lys',
    game: 'Spill',
  },
  elementsA: {
    lighthouse: 'Fyrtårn',
    train: 'Nattog',
    teahouse: 'Tehus',
    beehive: 'Bikube',
    orchestra: 'Orkester',
    greenhouse: 'Drivhus',
    library: 'Bibliotek',
    tide: 'Fjære',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Mose',
    chess: 'Sjakk',
    stamps: 'Frimerker',
    clockwork: 'Urverk',
    fog: 'Tåke',
  },
};
