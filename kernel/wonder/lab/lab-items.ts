/*
 * Builds the tiles of the shelf by joining, id by id, the translated words with a fixed look of
 * icon, colour and badge. The order comes from WONDER_LAB_IDS, not from the table of looks.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { cyan, mint, orange, rose, sky, teal, violet } from '@/kernel/ui/theme/palette';
import { WONDER_LAB_IDS, type WonderLabId } from './lab-ids';

/** A small game as a tile or a row offers it. */
export interface WonderLabItem {
  /** One of `WONDER_LAB_IDS`, or that of something else without a game of its own. */
  id: string;
  title: string;
  body: string;
  cta: string;
  icon: AppIconName;
  accent: string;
  /**
   * The first two are also keys of the lab texts, where the shelf finds the word to show; 'none'
   * has to be sorted out before that lookup.
   */
  badge: 'hot' | 'relax' | 'none';
}

/**
 * The record type demands a row for each game, so a new id does not compile until it has a look
 * here.
 */
const LOOKS: Readonly<
  Record<WonderLabId, readonly [AppIconName, string, WonderLabItem['badge']?]>
> = {
  'cat-battle': ['heart', rose, 'hot'],
  'wooden-fish': ['music', mint, 'relax'],
  'dream-parser': ['eye', violet],
  'meteor-shower': ['star', sky, 'relax'],
  'cyber-tarot': ['layers', violet],
  'food-scan': ['camera', orange],
  'price-agent': ['coins', teal],
  'pixel-dungeon': ['shield', cyan, 'hot'],
  'paradox-crusher': ['bulb', orange],
  'cyber-debater': ['chat', sky],
  'monochrome-svg': ['palette', cyan],
  'time-machine': ['clock', teal],
  'dream-director': ['play', violet],
  'retro-rpg': ['person', rose],
  zen_breath: ['heartPulse', mint, 'relax'],
  cyber_lots: ['shuffle', sky, 'hot'],
};

export function wonderLabItems({
  items,
}: TextsOf<typeof WONDER_PLAY_TEXTS>['lab']): WonderLabItem[] {
  return WONDER_LAB_IDS.map((id) => {
    const { title, body, cta } = items[id];
    // A row may leave out its third entry: food-scan becomes camera, orange and 'none', while
    // cat-battle keeps its 'hot'.
    const [icon, accent, badge = 'none'] = LOOKS[id];
    return { id, title, body, cta, icon, accent, badge };
  });
}
