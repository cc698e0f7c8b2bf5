import type { WonderComment } from '@/kernel/bff/wonderland/comments-page';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';

type PlayTexts = TextsOf<typeof WONDER_PLAY_TEXTS>;

// Sample people for the board and the comments, shown until the platform has real ones. They have no figures, since
// those would be made up.

export interface WonderHero {
  id: string;
  rank: number;
  initial: string;
  handle: string;
}

/** Something said. Without a figure, nobody has counted who likes it. */
export type WonderVoice = Pick<WonderComment, 'id' | 'author' | 'time' | 'body'> & {
  likes?: number;
};

const HEROES = [
  'cat-master',
  'neon-dj',
  'fit-pro',
  'tarot-master',
  'svg-alchemist',
  'cyber-poet',
] as const;

const VOICES = [
  'cat-review',
  'fish-review',
  'music-review',
  'quantum-review',
  'logic-review',
] as const;

export function wonderHeroes({ showcase }: PlayTexts): WonderHero[] {
  return HEROES.map((id, at) => {
    const handle = showcase.handles[id];
    const [initial = ''] = /\p{L}/u.exec(handle) ?? [];
    return { id, rank: at + 1, handle, initial: initial.toUpperCase() };
  });
}

export function wonderComments({ showcase }: PlayTexts): WonderVoice[] {
  return VOICES.map((id) => ({ id, ...showcase.comments[id] }));
}
