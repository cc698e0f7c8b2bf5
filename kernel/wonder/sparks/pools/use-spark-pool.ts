/*
 * Ties a view to one pool: it follows the pool's changes, has fresh ideas requested after opening,
 * and passes the app's language to every roll and refill.
 */
import { useEffect } from 'react';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useValue } from '@/kernel/signals/use-value';
import type { DealOptions } from './deal';
import { freshenSparkPool, refillSparkPool } from './refill';
import { rollDynamicSpark } from './roll';
import { getOrCreateMemoryPool } from './spark-pool';

/** One idea at a time, in the language of the app. */
export function useDynamicSparkPool(options: Omit<DealOptions, 'locale'>) {
  const { scenario, category, batchSize } = options;
  const locale = useLocale();
  const pool = useValue(getOrCreateMemoryPool(scenario, category));
  useEffect(
    () => freshenSparkPool({ scenario, category, batchSize }, locale),
    [scenario, category, batchSize, locale],
  );
  // The pool learns of a new language in the effect above, after the render, so until then its
  // ideas are of the old one and must not show.
  const isOurs = pool.locale === locale;
  return {
    currentItem: isOurs ? pool.currentItem : null,
    /** What comes next. */
    queue: isOurs ? pool.queue : [],
    isFetching: pool.isFetching,
    rollNext: () => rollDynamicSpark({ ...options, locale }),
    refill: () => refillSparkPool({ ...options, locale }),
  };
}
