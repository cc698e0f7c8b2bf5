/*
 * Defines five creative example cards in English and, through its type, the key layout that the
 * translations refer to.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The translations take their type from this constant, so adding, renaming or removing a key here
 * calls for the same change in them. Within a card, tag, title and desc are brief, while prompt
 * describes a full scene with subject, setting and light or action.
 */
export const WONDER_ALCHEMY_TEXTS = defineTexts('wonderAlchemy', {
  window: {
    tag: 'Portrait',
    title: 'Window light',
    desc: 'A face, one window, no tricks',
    prompt:
      'A portrait beside a tall window: soft daylight from the left, a plain dark background, calm eyes',
  },
  desk: {
    tag: 'Tiny world',
    title: 'A city on a desk',
    desc: 'Paper houses and a lamp for a sun',
    prompt: 'A tiny paper city on a wooden desk: a lamp is the sun, and one person walks home',
  },
  rain: {
    tag: 'Film',
    title: 'Rain, very slowly',
    desc: 'One umbrella crosses the street',
    prompt: 'A short slow-motion shot: rain at night, one yellow umbrella crosses an empty street',
  },
  roof: {
    tag: 'Comic',
    title: 'Night on the roof',
    desc: 'Two friends and a telescope',
    prompt: 'A comic page: two friends on a roof at night find a new star through an old telescope',
  },
  teapot: {
    tag: 'Still life',
    title: 'A teapot like a star',
    desc: 'Old things in the best light',
    prompt:
      'An old dented teapot, shown like a precious jewel: black ground, one edge of light, a little steam',
  },
});
