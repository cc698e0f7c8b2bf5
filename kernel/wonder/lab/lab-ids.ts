/** The small games of Wonder, in the order of their shelf. Links and the server know them by these ids. */
export const WONDER_LAB_IDS = [
  'cat-battle',
  'wooden-fish',
  'dream-parser',
  'meteor-shower',
  'cyber-tarot',
  'food-scan',
  'price-agent',
  'pixel-dungeon',
  'paradox-crusher',
  'cyber-debater',
  'monochrome-svg',
  'time-machine',
  'dream-director',
  'retro-rpg',
  'zen_breath',
  'cyber_lots',
] as const;

export type WonderLabId = (typeof WONDER_LAB_IDS)[number];

export function isWonderLabId(id: string): id is WonderLabId {
  return WONDER_LAB_IDS.some((known) => known === id);
}
