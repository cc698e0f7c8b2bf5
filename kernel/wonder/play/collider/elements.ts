/*
 * Builds the two wheels of words that the collider pairs. A table for each wheel says which
 * category a word belongs to, and that category gives both the translated label and the accent.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { cyan, mint, orange, rose, sky, violet } from '@/kernel/ui/theme/palette';

type ColliderTexts = TextsOf<typeof WONDER_PLAY_TEXTS>['mixes'];
type Category = keyof ColliderTexts['categories'];

/** One of the words that meet. */
export interface ColliderElement {
  /**
   * The same in each language, unlike name and category, so it can go into the id of a spark.
   */
  id: string;
  name: string;
  category: string;
  accent: string;
}

const ACCENTS: Readonly<Record<Category, string>> = {
  place: cyan,
  nature: mint,
  sound: violet,
  craft: orange,
  light: rose,
  game: sky,
};

/**
 * The order of the keys is the order on the wheel. The type asks for each word in the texts, so a
 * new one does not compile until it has a category here.
 */
const WHEEL_A: Readonly<Record<keyof ColliderTexts['elementsA'], Category>> = {
  lighthouse: 'place',
  train: 'place',
  teahouse: 'place',
  beehive: 'nature',
  orchestra: 'sound',
  greenhouse: 'nature',
  library: 'place',
  tide: 'nature',
};

const WHEEL_B: Readonly<Record<keyof ColliderTexts['elementsB'], Category>> = {
  origami: 'craft',
  neon: 'light',
  jazz: 'sound',
  moss: 'nature',
  chess: 'game',
  stamps: 'craft',
  clockwork: 'craft',
  fog: 'light',
};

/** The words of both wheels, each in its order. */
export function colliderWheels(texts: ColliderTexts): [ColliderElement[], ColliderElement[]] {
  // Walks the table and not the texts, so a translation that lists its words differently cannot
  // shift the positions.
  const wheel = <Id extends string>(names: Record<Id, string>, kinds: Record<Id, Category>) =>
    (Object.keys(kinds) as Id[]).map((id) => {
      const kind = kinds[id];
      return { id, name: names[id], category: texts.categories[kind], accent: ACCENTS[kind] };
    });
  return [wheel(texts.elementsA, WHEEL_A), wheel(texts.elementsB, WHEEL_B)];
}
