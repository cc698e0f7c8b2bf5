/*
 * Keeps the bar's style, orb glyph and tab order in the key-value store. Loads check what they
 * read and answer null when nothing usable is there, so the caller picks the default. Saves check
 * too, before they hand the value to `setKvSoon`.
 */
import type { TabBarStyle, TabId, TabOrbGlyph } from '@/kernel/signals/pref-types';
import { setKvSoon } from '@/kernel/storage/kv-soon';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { isTabBarStyle } from './tab-bar-style';
import { isTabOrbGlyph } from './tab-orb-glyph';
import { DEFAULT_TAB_ORDER, normaliseTabOrder } from './tab-order';

/**
 * Choices already on devices are found by these keys, so a changed key would lose them.
 */
export const TAB_STYLE_KEY = 'orvanta.tabStyle';
export const TAB_ORB_KEY = 'orvanta.orbGlyph';
export const TAB_ORDER_KEY = 'orvanta.tabOrder';

/** Glyphs of older versions; devices may still hold them. */
const OLD_GLYPHS = ['layers', 'plus', 'grid', 'compass'];

export async function loadTabBarStyle(): Promise<TabBarStyle | null> {
  const stored = await getKv(TAB_STYLE_KEY);
  return isTabBarStyle(stored) ? stored : null;
}

/** Each save resolves to whether nothing was lost: what is no valid choice is not written. */
export async function saveTabBarStyle(style: TabBarStyle): Promise<boolean> {
  // An invalid style leaves the stored one as it is and still resolves to true.
  return isTabBarStyle(style) ? setKvSoon(TAB_STYLE_KEY, style) : true;
}

export async function loadTabOrbGlyph(): Promise<TabOrbGlyph | null> {
  const stored = await getKv(TAB_ORB_KEY);
  // Has to come before the check below, which would turn an old glyph into null.
  if (stored !== null && OLD_GLYPHS.includes(stored)) return 'spark';
  return isTabOrbGlyph(stored) ? stored : null;
}

export async function saveTabOrbGlyph(glyph: TabOrbGlyph): Promise<boolean> {
  return isTabOrbGlyph(glyph) ? setKvSoon(TAB_ORB_KEY, glyph) : true;
}

export async function loadTabOrder(): Promise<TabId[] | null> {
  try {
    // A missing entry is read as the JSON text "null", which is no array. Broken JSON ends in the
    // catch.
    const stored: unknown = JSON.parse((await getKv(TAB_ORDER_KEY)) ?? 'null');
    // An empty list must not reach `normaliseTabOrder`, which would make a full default order of
    // it.
    return Array.isArray(stored) && stored.length > 0 ? normaliseTabOrder(stored) : null;
  } catch {
    return null;
  }
}

export async function saveTabOrder(order: readonly TabId[]): Promise<boolean> {
  if (order.length === 0) return true;
  return setKvSoon(TAB_ORDER_KEY, JSON.stringify(normaliseTabOrder(order)));
}

export async function resetTabOrder(): Promise<void> {
  // Writes the default order instead of removing the entry, so the next load gives that order and
  // not null.
  await setKv(TAB_ORDER_KEY, JSON.stringify(DEFAULT_TAB_ORDER));
}
