/*
 * Ties each tab to its address and icon, and finds the tab for an address. The route map is built
 * once from the table and the shelf ids, and the checks for ids read the same two lists, so a new
 * tab is added there.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { TabId } from '@/kernel/signals/pref-types';
import { pathOf } from './route-param';

type ShelfTabId = 'venture' | 'market';
export type TabRoute = TabId | ShelfTabId;

export interface TabEntry {
  id: TabId;
  href: string;
  icon: 'home' | 'clock' | 'wand' | 'explore' | 'spark' | 'person';
}

/**
 * Holds more tabs than the bar shows. An id without an entry here fails `isTabId` and so drops out
 * of stored orders.
 */
export const ALL_TABS: readonly TabEntry[] = [
  { id: 'index', href: '/', icon: 'home' },
  { id: 'today', href: '/today', icon: 'clock' },
  { id: 'create', href: '/create', icon: 'wand' },
  { id: 'explore', href: '/explore', icon: 'explore' },
  { id: 'wonder', href: '/wonder', icon: 'spark' },
  { id: 'profile', href: '/profile', icon: 'person' },
  { id: 'assistant', href: '/assistant', icon: 'spark' },
];

/** Routes of the tab group that the bar never shows. */
export const SHELF_TAB_IDS: readonly ShelfTabId[] = ['venture', 'market'];

/**
 * Shelf tabs have no entry in the table, so their address is made from the id: "market" becomes
 * "/market".
 */
const ROUTES = new Map<string, TabRoute>([
  ...ALL_TABS.map(({ id, href }) => [href, id] as const),
  ...SHELF_TAB_IDS.map((id) => [`/${id}`, id] as const),
]);

export function isTabId(value: unknown): value is TabId {
  return ALL_TABS.some(({ id }) => id === value);
}

export function isShelfTabId(value: unknown): value is ShelfTabId {
  return SHELF_TAB_IDS.some((id) => id === value);
}

/** The tab that an address opens. */
export function tabRouteForPath(address: string): TabRoute | null {
  // Only whole paths match: "/today/?room=notes" is cut to "/today" and found, while "/today/x"
  // gives null.
  return ROUTES.get(pathOf(address)) ?? null;
}

export function isShelfTabPath(path: string): boolean {
  // An address without a tab gives null, which is no shelf id either, so the answer is false.
  return isShelfTabId(tabRouteForPath(path));
}

export function tabById(id: string): TabEntry | undefined {
  return ALL_TABS.find((tab) => tab.id === id);
}

export function iconForTab(id: string): TabEntry['icon'] {
  return tabById(id)?.icon ?? 'spark';
}

export function titleForTab(id: string, { shell }: CopyTree): string {
  const titles: Partial<Record<string, string>> = {
    index: shell.tabHome,
    explore: shell.tabDiscover,
    create: shell.tabCreate,
    today: shell.tabToday,
    profile: shell.tabMine,
    wonder: shell.tabWonder,
  } satisfies Partial<Record<TabId, string>>;
  // "assistant" has no entry above and gets its title here, as does any unknown id.
  return titles[id] ?? shell.tabAssistant;
}
