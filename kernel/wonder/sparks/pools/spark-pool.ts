import type { LocaleCode } from '@/kernel/i18n/locale';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { EMPTY_POOL, inLocale, type PoolState, withStored } from './pool-state';
import { loadPersistedPool, savePersistedPool } from './stored-pool';

/** The ideas that wait for one place in the app. */
export interface SparkPool extends Source<PoolState> {
  key: string;
  /** Brings back what the last run of the app has left. */
  restore(): Promise<void>;
  change(update: (pool: PoolState) => PoolState): void;
  /** From then on only ideas in that language count. */
  speak(locale: LocaleCode): void;
  save(): void;
}

const pools = new Map<string, SparkPool>();

export function getOrCreateMemoryPool(scenario: string, category = 'all'): SparkPool {
  const key = `orvanta.spark_pool.v4.${scenario}.${category}`;
  const pool = pools.get(key) ?? createPool(key);
  pools.set(key, pool);
  return pool;
}

function createPool(key: string): SparkPool {
  const state = createCell(EMPTY_POOL);
  const change = (update: (pool: PoolState) => PoolState) => state.set(update(state.get()));
  return {
    key,
    get: state.get,
    subscribe: state.subscribe,
    change,
    restore: createOnce(async () => {
      const stored = await loadPersistedPool(key);
      if (stored) change((pool) => withStored(pool, stored));
    }),
    speak: (locale) => change((pool) => inLocale(pool, locale)),
    save: () => savePersistedPool(key, state.get()),
  };
}
