import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { type DealOptions, dealSparks } from './deal';
import { getOrCreateMemoryPool } from './spark-pool';

/** Puts the next idea on show. Null, and the old one stays, when there is none. */
export async function rollDynamicSpark(options: DealOptions): Promise<DynamicSpark | null> {
  const [spark] = await dealSparks(1, options);
  if (!spark) return null;
  const pool = getOrCreateMemoryPool(options.scenario, options.category);
  pool.change((state) => ({ ...state, currentItem: spark }));
  pool.save();
  return spark;
}

/** Several turns, one after the other. */
export async function rollDynamicSparkBatch(
  count: number,
  options: DealOptions,
): Promise<DynamicSpark[]> {
  const sparks: DynamicSpark[] = [];
  for (let turn = 0; turn < count; turn += 1) {
    const spark = await rollDynamicSpark(options);
    if (spark) sparks.push(spark);
  }
  return sparks;
}
