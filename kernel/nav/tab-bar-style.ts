/*
 * Holds the tab bar's styles and answers questions about them: whether a value is one, which slots
 * it uses, which comes next and what it is called. The list drives both the check and the cycle.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { TabBarStyle } from '@/kernel/signals/pref-types';

export const TAB_BAR_STYLES: readonly TabBarStyle[] = [
  'line',
  'glass',
  'dock',
  'island',
  'arc',
  'float',
];
export const DEFAULT_TAB_BAR_STYLE: TabBarStyle = 'arc';

export function isTabBarStyle(value: unknown): value is TabBarStyle {
  return TAB_BAR_STYLES.some((style) => style === value);
}

export function usesWideSlots(style: TabBarStyle): boolean {
  return style !== 'line' && style !== 'float';
}

export function usesFloatSlots(style: TabBarStyle): boolean {
  return style === 'float';
}

/** For a button that goes through them all. @public */
export function cycleTabBarStyle(style: TabBarStyle): TabBarStyle {
  // "float" is at 5, and slot 6 is empty, so the cycle starts again at "line". A style outside the
  // list has index -1 and lands on slot 0, "line" as well.
  return TAB_BAR_STYLES[TAB_BAR_STYLES.indexOf(style) + 1] ?? 'line';
}

export function labelForStyle(style: string, { shell }: CopyTree): string {
  const labels: Partial<Record<string, string>> = {
    line: shell.tabStyleLine,
    glass: shell.tabStyleGlass,
    island: shell.tabStyleIsland,
    arc: shell.tabStyleArc,
    float: shell.tabStyleFloat,
  } satisfies Partial<Record<TabBarStyle, string>>;
  // "dock" is left out of the table on purpose of this fallback, which also names unknown styles.
  return labels[style] ?? shell.tabStyleDock;
}
