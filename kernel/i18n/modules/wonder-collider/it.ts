/*
 * Provides Italian labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Serra is the greenhouse and Faro the lighthouse. Bassa marea and Treno notturno carry the low
 * and the night found in the English values but not in the keys.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Luogo',
    nature: 'Natura',
    sound: 'Suono',
    craft: 'Mestiere',
    light: 'Luce',
    game: 'Gioco',
  },
  elementsA: {
    lighthouse: 'Faro',
    train: 'Treno notturno',
    teahouse: 'Casa da tè',
    beehive: 'Alveare',
    orchestra: 'Orchestra',
    greenhouse: 'Serra',
    library: 'Biblioteca',
    tide: 'Bassa marea',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Muschio',
    chess: 'Scacchi',
    stamps: 'Francobolli',
    clockwork: 'Orologeria',
    fog: 'Nebbia',
  },
};
