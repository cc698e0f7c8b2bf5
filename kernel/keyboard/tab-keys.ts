/*
 * Moves a tab selection with the left and right arrow keys. One function works out the step, and
 * two hooks offer it as a claim, to the screen or to the sheet around the caller.
 */
import { useScreenKeyClaim } from './screen-keys';
import { useSheetKeyClaim } from './sheet-keys';

/** Selects the neighbour that an arrow key points at; past either end there is none. */
export function stepTabWithKey<Id extends string>(
  key: string,
  order: readonly Id[],
  current: Id,
  select: (id: Id) => void,
): boolean {
  const step = key === 'ArrowLeft' ? -1 : key === 'ArrowRight' ? 1 : 0;
  const at = order.indexOf(current);
  // Without the test on "at", ArrowRight from an unlisted tab would select order[0], since -1 + 1
  // is 0.
  const next = step === 0 || at < 0 ? undefined : order[at + step];
  if (next === undefined) return false;
  select(next);
  return true;
}

export function useScreenTabKeys<Id extends string>(
  order: readonly Id[],
  current: Id,
  select: (id: Id) => void,
  active = true,
): void {
  useScreenKeyClaim((key) => stepTabWithKey(key, order, current, select), active);
}

export function useSheetTabKeys<Id extends string>(
  order: readonly Id[],
  current: Id,
  select: (id: Id) => void,
  active = true,
): void {
  useSheetKeyClaim((key) => stepTabWithKey(key, order, current, select), active);
}
