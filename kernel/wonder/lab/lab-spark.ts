/*
 * Turns a game, or one thing it has shown, into a spark that leads to the create studio. With a
 * slice, the slice gives title and body and its title is worked into the prompt; without one, the
 * game's own words and seed are used.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { gameSparkId } from '@/kernel/wonder/play/game-sparks';
import { formatLabPrompt } from '@/kernel/wonder/play/templates';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { isWonderLabId } from './lab-ids';
import type { WonderLabItem } from './lab-items';
import { wonderLabSeed } from './lab-seed';

/** What a game shows: a card, a lot, a dream … */
export interface LabSlice {
  title: string;
  text: string;
}

interface LabTexts {
  lab: TextsOf<typeof WONDER_PLAY_TEXTS>['lab'];
  play: TextsOf<typeof WONDER_PLAY_TEXTS>;
}

/**
 * An id without a game of its own gives an empty list instead of failing in the lookup.
 */
export function labSlices({ lab }: LabTexts, id: string): readonly LabSlice[] {
  return isWonderLabId(id) ? lab.items[id].slices : [];
}

/** What comes of a game; before it has shown anything, the game itself is the idea. */
export function labSpark(texts: LabTexts, item: WonderLabItem, slice?: LabSlice): WonderSpark {
  // The slice must be the very object that labSlices returns for these texts, because indexOf
  // further down compares by identity: the second slice gives 1, an equal copy would give -1.
  const { category, prompt: seed } = wonderLabSeed(texts.lab, item.id);
  return {
    id: gameSparkId('lab', item.id, slice ? labSlices(texts, item.id).indexOf(slice) : 'game'),
    lane: 'satchel',
    kicker: texts.play.sandbox.kicker,
    title: slice?.title ?? item.title,
    body: slice?.text ?? item.body,
    prompt: slice ? formatLabPrompt(texts.play, seed, slice.title) : seed || item.title,
    icon: item.icon,
    tone: 'cyan',
    category,
    route: 'create',
  };
}
