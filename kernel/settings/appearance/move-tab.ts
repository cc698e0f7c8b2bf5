import { normaliseTabOrder } from '@/kernel/nav/tab-order';
import type { TabId } from '@/kernel/signals/pref-types';

/** The order after a tab has changed places with its neighbour; null where it must stay: Wonder is always the last. */
export function moveTab(order: readonly TabId[], from: number, step: -1 | 1): TabId[] | null {
  const tab = order[from];
  const neighbour = order[from + step];
  if (tab === undefined || neighbour === undefined) return null;
  const wished = order.with(from, neighbour).with(from + step, tab);
  const moved = normaliseTabOrder(wished);
  return isSameOrder(moved, wished) ? moved : null;
}

export function isSameOrder(order: readonly TabId[], other: readonly TabId[]): boolean {
  return order.join() === other.join();
}
