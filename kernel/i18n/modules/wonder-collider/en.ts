/*
 * Defines the English labels for six categories and two element sets, giving the translations
 * their type.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Keys can be broader than their labels: train shows "Night train" and tide "Low tide", so
 * translators should work from the values.
 */
export const WONDER_COLLIDER_TEXTS = defineTexts('wonderCollider', {
  categories: {
    place: 'Place',
    nature: 'Nature',
    sound: 'Sound',
    craft: 'Craft',
    light: 'Light',
    game: 'Game',
  },
  elementsA: {
    lighthouse: 'Lighthouse',
    train: 'Night train',
    teahouse: 'Tea house',
    beehive: 'Beehive',
    orchestra: 'Orchestra',
    greenhouse: 'Greenhouse',
    library: 'Library',
    tide: 'Low tide',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Moss',
    chess: 'Chess',
    stamps: 'Stamps',
    clockwork: 'Clockwork',
    fog: 'Fog',
  },
});
