import { useState } from 'react';
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import type { DealOptions } from '@/kernel/wonder/sparks/pools/deal';
import { useDynamicSparkPool } from '@/kernel/wonder/sparks/pools/use-spark-pool';

interface HeldSparkOptions extends Omit<DealOptions, 'locale'> {
  /** The platform has no other one: the old one stays. */
  onNone?: () => void;
}

/**
 * An idea of a pool that stays until the user asks for another, whatever comes into the pool meanwhile. There is none
 * before they ask first.
 */
export function useHeldSpark({ onNone, ...options }: HeldSparkOptions) {
  const locale = useLocale();
  const { currentItem, queue, isFetching, rollNext } = useDynamicSparkPool(options);
  const [held, setHeld] = useState<{ locale: string; spark: DynamicSpark } | null>(null);
  const [isDrawing, setDrawing] = useState(false);
  const run = useLatestRun();
  const spark = held?.locale === locale ? held.spark : null;

  function draw() {
    // The first idea in the pool was never shown, so it is used before a new one is asked for.
    const first = spark ? null : (currentItem ?? options.fallbackItems?.[0]);
    if (first) {
      setHeld({ locale, spark: first });
      return;
    }
    setDrawing(true);
    void run(rollNext, (next) => {
      setDrawing(false);
      if (next) setHeld({ locale, spark: next });
      else onNone?.();
    });
  }

  return { spark, draw, waiting: queue.length, isBusy: isDrawing || isFetching, isDrawing };
}
