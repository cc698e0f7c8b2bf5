/*
 * Supplies the app's own capsules in the shape of platform sparks, and the color for a rarity. The
 * rarity travels as the kicker, from which the open capsule reads it back to choose its color.
 */
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { cyan, mint, violet } from '@/kernel/ui/theme/palette';

type GachaTexts = TextsOf<typeof WONDER_PLAY_TEXTS>['prizes'];

/** The capsules, sorted by how rare they are. */
const GACHA_POOL: readonly (readonly [id: keyof GachaTexts, rarity: 'SSR' | 'SR' | 'R'])[] = [
  ['garden', 'SSR'],
  ['dinner', 'SR'],
  ['tea', 'R'],
  ['stars', 'SSR'],
  ['plants', 'SR'],
  ['excuses', 'R'],
  ['piano', 'SR'],
  ['stones', 'R'],
];

const TONES = { SSR: 'violet', SR: 'cyan', R: 'teal' } as const;

/** The app's own, for when the platform has none. */
export function gachaItems(texts: GachaTexts): DynamicSpark[] {
  return GACHA_POOL.map(([id, rarity]) => ({
    id: `gacha.${id}`,
    kicker: rarity,
    title: texts[id].title,
    body: texts[id].desc,
    prompt: texts[id].prompt,
    icon: 'spark',
    tone: TONES[rarity],
    category: 'coding',
  }));
}

/**
 * Takes any string, since a kicker need not come from the pool: SSR is violet, SR cyan, and R or
 * anything else mint.
 */
export function rarityColor(rarity: string): string {
  if (rarity === 'SSR') return violet;
  return rarity === 'SR' ? cyan : mint;
}
