import { useValue } from '@/kernel/signals/use-value';
import { keepAndTell, releaseAndTell } from './keep-and-tell';
import { wonderSatchel } from './satchel';
import type { KeptSpark, WonderSpark } from './wonder-spark';

interface SatchelInHand {
  /** The newest first. */
  rows: readonly KeptSpark[];
  isKept(id: string): boolean;
  /** In words of the caller's own, if it has any. */
  toggle(spark: WonderSpark, told?: string): void;
  release(id: string): void;
}

/** What the user has kept, and the buttons that keep and release: they say what came of it. */
export function useWonderSatchel(): SatchelInHand {
  const rows = useValue(wonderSatchel) ?? [];
  const isKept = (id: string) => rows.some((row) => row.id === id);
  return {
    rows,
    isKept,
    toggle: (spark, told) =>
      void (isKept(spark.id) ? releaseAndTell(spark.id) : keepAndTell(spark, told)),
    release: (id) => void releaseAndTell(id),
  };
}
