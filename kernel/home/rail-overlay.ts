import { BUILT_IN_SURFACE, type QuickRailItem } from '@/kernel/bff/home-surface/home-surface';
import type { LocaleCode } from '@/kernel/i18n/locale';
import type { QuickRailEntry } from './showcase/rail-entries';

const COLOUR = /^(?:#(?:[\da-f]{3}|[\da-f]{6}|[\da-f]{8})|rgba?\([\d\s.,%]+\))$/i;
/** Other names for the market. They are replaced by the app's own name for it. */
const MARKET_LABEL = /^(?:应用市场|應用市場|アプリ市場|app\s*market|앱\s*마켓)$/i;

/** The app's shortcuts, with the server's order and names. An item of the server that fits none of them is ignored. */
export function overlayHomeRail(
  entries: readonly QuickRailEntry[],
  rail: readonly QuickRailItem[] | null | undefined,
): readonly QuickRailEntry[] {
  const drawn = new Map<string, QuickRailEntry>();
  for (const item of rail ?? []) {
    const entry = entries.find(({ id }) => id === item.id);
    if (entry && !drawn.has(entry.id)) drawn.set(entry.id, overlay(entry, item));
  }
  return drawn.size > 0 ? [...drawn.values()] : entries;
}

/** The labels of the rail that comes with the app are English; its entries have theirs in every language. */
export function railInLanguage(
  rail: readonly QuickRailItem[],
  locale: LocaleCode,
): readonly QuickRailItem[] {
  if (rail !== BUILT_IN_SURFACE.quickRail || locale === 'en') return rail;
  return rail.map((item) => ({ ...item, label: '' }));
}

function overlay(
  entry: QuickRailEntry,
  { label, icon, accentColor = '' }: QuickRailItem,
): QuickRailEntry {
  const isOtherName = entry.id === 'market' && MARKET_LABEL.test(label);
  return {
    ...entry,
    label: isOtherName ? entry.label : label || entry.label,
    name: icon,
    fill: COLOUR.test(accentColor) ? accentColor : entry.fill,
  };
}
