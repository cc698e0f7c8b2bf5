import { fetchDynamicSparksFromBff } from '@/kernel/bff/sparks/sparks-api';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { type PoolState, takeSparks, withBatch } from './pool-state';
import { getOrCreateMemoryPool } from './spark-pool';

interface PoolName {
  scenario: string;
  category?: string;
}

export interface RefillOptions extends PoolName {
  batchSize?: number;
  locale?: LocaleCode;
  /** Made anew, and shown before those that wait. */
  fresh?: boolean;
  customPrompt?: string;
}

/** After the first frames, which have better use for the phone. */
const FIRST_REFILL_MS = 1800;

/** By pool and language. */
const running = new Map<string, Promise<void>>();

/** Gets new ideas; whoever asks while they are on their way waits for the same ones. Never fails. */
export function refillSparkPool(options: RefillOptions): Promise<void> {
  const { scenario, category, locale = activeLocale() } = options;
  const { key, speak } = getOrCreateMemoryPool(scenario, category);
  speak(locale);
  const name = `${key} ${locale}`;
  const current = running.get(name);
  if (current) return current;
  const run = refill({ ...options, locale }).finally(() => running.delete(name));
  running.set(name, run);
  return run;
}

/** The running request for the pool's present language. */
export function runningRefill({ scenario, category }: PoolName): Promise<void> | undefined {
  const pool = getOrCreateMemoryPool(scenario, category);
  return running.get(`${pool.key} ${pool.get().locale}`);
}

/**
 * Requests new ideas for a view that has opened, once per app start and language. Returns a function that cancels it.
 */
export function freshenSparkPool(
  wish: PoolName & Pick<RefillOptions, 'batchSize'>,
  locale: LocaleCode,
): () => void {
  const pool = getOrCreateMemoryPool(wish.scenario, wish.category);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  pool.speak(locale);
  void pool.restore().then(() => {
    if (isOver) return;
    timer = setTimeout(() => {
      if (pool.get().freshIn !== locale) void refillSparkPool({ ...wish, locale, fresh: true });
    }, FIRST_REFILL_MS);
  });
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

async function refill({
  scenario,
  category,
  batchSize = 8,
  locale,
  fresh = false,
  customPrompt,
}: RefillOptions & { locale: LocaleCode }): Promise<void> {
  const pool = getOrCreateMemoryPool(scenario, category);
  const wish = { scenario, category, count: batchSize, locale, prompt: customPrompt, fresh };
  pool.change((state) => ({ ...state, isFetching: true }));
  const [batch] = await Promise.all([fetchDynamicSparksFromBff(wish), pool.restore()]);
  // The user may read another language by now.
  if (pool.get().locale !== locale) return;
  pool.change((state) => ({ ...state, isFetching: false }));
  if (batch.length === 0) return;
  pool.change((state) => {
    const filled = withBatch(state, batch, fresh);
    const { currentItem } = filled;
    const isPlaceFree = !currentItem || currentItem.source === 'seed' || fresh;
    const shown = isPlaceFree ? showNext(filled) : filled;
    return fresh ? { ...shown, freshIn: locale } : shown;
  });
  pool.save();
}

/** Puts the first that waits on show. */
function showNext(state: PoolState): PoolState {
  const { taken, pool } = takeSparks(state, 1);
  return { ...pool, currentItem: taken[0] ?? pool.currentItem };
}
