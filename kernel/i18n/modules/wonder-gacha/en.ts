/*
 * English texts for eight small app ideas, passed through defineTexts under the name wonderGacha.
 * The translations import the resulting constant only as a type, so it sets the shape that their
 * objects are checked against without being loaded by them.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * A change of keys here reaches the translations through typeof, so edit them together. The prompt
 * is the reader's own request and must stand alone without its title: tea asks for a timer for
 * five kinds of tea, dinner for three dice. When such a number changes, each translation needs the
 * same change by hand, because types do not compare wording.
 */
export const WONDER_GACHA_TEXTS = defineTexts('wonderGacha', {
  garden: {
    title: 'A garden of good news',
    desc: 'Every good thing becomes a flower',
    prompt:
      'Build a small web app: I enter one good thing a day, and it grows as a flower in a garden.',
  },
  dinner: {
    title: 'Dinner dice',
    desc: 'Never ask “What do we eat?” again',
    prompt: 'Build a small web app with three dice for dish, side and spice. One tap rolls dinner.',
  },
  tea: {
    title: 'A tea timer with manners',
    desc: 'It hums instead of beeping',
    prompt: 'Build a timer for five kinds of tea that ends with a soft melody.',
  },
  stars: {
    title: 'Your own constellations',
    desc: 'Join the stars and name them',
    prompt:
      'Build a small web app with a night sky: I join stars to a figure, give it a name, and it stays.',
  },
  plants: {
    title: 'Plant translator',
    desc: 'Your fern has something to say',
    prompt:
      'Build a small web app for my house plants: each one tells me in its own words when it wants water.',
  },
  excuses: {
    title: 'Polite excuses',
    desc: 'Harmless, absurd, well-mannered',
    prompt: 'Build a small web app that makes up a harmless, absurd and polite excuse at each tap.',
  },
  piano: {
    title: 'Rain piano',
    desc: 'Each drop is a note',
    prompt: 'Build a small web app in which raindrops fall, and each one that I tap plays a note.',
  },
  stones: {
    title: 'Pocket stones',
    desc: 'Sort your worries by weight',
    prompt:
      'Build a small web app: I write my worries on stones, sort them by weight and let one go.',
  },
});
