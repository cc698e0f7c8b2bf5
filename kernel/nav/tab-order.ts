import type { TabId } from '@/kernel/signals/pref-types';
import { ALL_TABS, isTabId, type TabEntry } from './tab-table';

/** The only tabs that the bar shows. */
export const DEFAULT_TAB_ORDER: readonly TabId[] = ['index', 'today', 'create', 'wonder'];
/** For bars that nobody has arranged. @public */
export const DEFAULT_TABS: readonly TabEntry[] = tabsIn(DEFAULT_TAB_ORDER);

/** What older versions kept in an order. */
const RENAMED: Partial<Record<TabId, TabId>> = { assistant: 'wonder', explore: 'today' };

/** Any list becomes an order of the bar's four tabs, in which Wonder is always the last. */
export function normaliseTabOrder(list: readonly unknown[]): TabId[] {
  const known = list.filter(isTabId).map((id) => RENAMED[id] ?? id);
  const order = new Set([...known, ...DEFAULT_TAB_ORDER]);
  const movable = [...order].filter((id) => id !== 'wonder' && DEFAULT_TAB_ORDER.includes(id));
  return [...movable, 'wonder'];
}

/** For orders that came from outside. @public */
export function sortTabsByOrder(list: readonly unknown[]): TabEntry[] {
  return tabsIn(normaliseTabOrder(list));
}

function tabsIn(order: readonly TabId[]): TabEntry[] {
  return order.flatMap((id) => ALL_TABS.filter((tab) => tab.id === id));
}
