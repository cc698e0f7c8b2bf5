import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { soon } from '@/kernel/signals/soon';
import { isSeen, type PoolState, takeSparks, withSeen } from './pool-state';
import { type RefillOptions, refillSparkPool, runningRefill } from './refill';
import { getOrCreateMemoryPool, type SparkPool } from './spark-pool';

export interface DealOptions extends Omit<RefillOptions, 'fresh'> {
  /** With so many left new ones are asked for. */
  lowWatermark?: number;
  /** The app's own, for when the platform has nothing in time. */
  fallbackItems?: readonly DynamicSpark[];
}

const PATIENCE_MS = 1500;

/** Takes that many ideas that were not shown before. If there are not enough, the app's own are added. */
export async function dealSparks(count: number, options: DealOptions): Promise<DynamicSpark[]> {
  const { lowWatermark = 3, fallbackItems = [], locale = activeLocale(), ...refill } = options;
  const pool = getOrCreateMemoryPool(refill.scenario, refill.category);
  pool.speak(locale);
  await pool.restore();
  const dealt = take(pool, count);
  if (pool.get().queue.length <= lowWatermark) void refillSparkPool({ ...refill, locale });
  const coming = runningRefill(refill);
  if (dealt.length < count && coming) {
    await soon(coming, PATIENCE_MS);
    dealt.push(...take(pool, count - dealt.length));
  }
  dealt.push(...takeOwn(pool, count - dealt.length, dealt, fallbackItems));
  pool.save();
  return dealt;
}

function take(source: SparkPool, count: number): DynamicSpark[] {
  const { taken, pool } = takeSparks(source.get(), count);
  if (taken.length > 0) source.change(() => pool);
  return [...taken];
}

/**
 * Picks some of the app's own ideas at random. Ideas that were not seen yet come first. The one on the screen is only
 * used when there is no other.
 */
function takeOwn(
  pool: SparkPool,
  count: number,
  dealt: readonly DynamicSpark[],
  items: readonly DynamicSpark[],
): DynamicSpark[] {
  if (count <= 0) return [];
  const picked = new Map<string, DynamicSpark>();
  for (const item of shuffled(candidates(pool.get(), count, items))) {
    const isThere = dealt.some(({ id }) => id === item.id);
    if (!isThere && picked.size < count) picked.set(item.id, item);
  }
  const own = [...picked.values()];
  if (own.length > 0) pool.change((state) => withSeen(state, own));
  return own;
}

function candidates(
  state: PoolState,
  count: number,
  items: readonly DynamicSpark[],
): readonly DynamicSpark[] {
  // Views show the first one before any idea is dealt, so it counts as seen.
  const [first] = items;
  const onShow = state.currentItem ?? first;
  const others = items.filter(({ id }) => id !== onShow?.id);
  const unseen = others.filter((item) => item !== first && !isSeen(state, item));
  return [unseen, others].find(({ length }) => length >= count) ?? items;
}

function shuffled<T>(items: readonly T[]): T[] {
  return items
    .map((item) => ({ item, place: Math.random() }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item);
}
