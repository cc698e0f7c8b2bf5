/*
 * Provides French labels for the categories and both element sets, as a plain object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Here Mousse means moss, matching its key, although the same word can mean foam; Marée basse
 * keeps the "low" of the English value.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Lieu',
    nature: 'Nature',
    sound: 'Son',
    craft: 'Artisanat',
    light: 'Lumière',
    game: 'Jeu',
  },
  elementsA: {
    lighthouse: 'Phare',
    train: 'Train de nuit',
    teahouse: 'Maison de thé',
    beehive: 'Ruche',
    orchestra: 'Orchestre',
    greenhouse: 'Serre',
    library: 'Bibliothèque',
    tide: 'Marée basse',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Néon',
    jazz: 'Jazz',
    moss: 'Mousse',
    chess: 'Échecs',
    stamps: 'Timbres',
    clockwork: 'Horlogerie',
    fog: 'Brume',
  },
};
