/*
 * Picks the category and the first prompt for the create studio from a game's id: the category
 * from a fixed table, the prompt from the translated texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { isWonderLabId, type WonderLabId } from './lab-ids';

/**
 * Typed over all the known ids, so a new game does not compile until it has a category.
 */
const LAB_CATEGORIES: Readonly<Record<WonderLabId, CreateCategory>> = {
  'cat-battle': 'manga',
  'wooden-fish': 'music',
  'dream-parser': 'manga',
  'meteor-shower': 'video',
  'cyber-tarot': 'notes',
  'food-scan': 'notes',
  'price-agent': 'assistant',
  'pixel-dungeon': 'visual',
  'paradox-crusher': 'notes',
  'cyber-debater': 'assistant',
  'monochrome-svg': 'visual',
  'time-machine': 'assistant',
  'dream-director': 'video',
  'retro-rpg': 'manga',
  zen_breath: 'notes',
  cyber_lots: 'notes',
};

/** What the studio begins with after a game. The board also opens games that are not the app's own. */
export function wonderLabSeed(
  texts: TextsOf<typeof WONDER_PLAY_TEXTS>['lab'],
  id: string,
): { category: CreateCategory; prompt: string } {
  // Must come first, since both lookups below hold known ids only. So cyber-tarot gives notes and
  // its own seed, while an id like chess gives assistant.
  if (!isWonderLabId(id)) return { category: 'assistant', prompt: '' };
  return { category: LAB_CATEGORIES[id], prompt: texts.items[id].seed };
}
