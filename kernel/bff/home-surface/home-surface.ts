/*
 * Turns the server's answer about the head of Home into a checked `HomeSurface`, and holds the
 * built-in one used until there is something better. `parseHomeSurface` unwraps the envelope,
 * reads the rail item by item and the prompts from `engine`, and drops what does not fit. Labels
 * are reworded on the way, so callers get the text to show. Nothing is stored here;
 * `fetch-home-surface.ts` keeps the result and also sends stored surfaces through the same parser.
 */
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { listOf, oneOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';

const RAIL_ICONS = [
  'news',
  'code',
  'palette',
  'store',
  'note',
  'chart',
  'robot',
  'spark',
  'bulb',
] as const;

/** A shortcut that the server wants to show on Home. */
export interface QuickRailItem {
  id: string;
  label: string;
  icon: (typeof RAIL_ICONS)[number];
  accentColor?: string;
  badge?: string;
}

/** What the server decides about the head of Home. */
export interface HomeSurface {
  quickRail: readonly QuickRailItem[];
  trendingPrompts: readonly string[];
}

const MOST_ITEMS = 12;
const MOST_PROMPTS = 8;
const APP_WORDS = /(?:micro|mini)app/gi;
const CHINESE_APP_WORDS = /微应用|小程序/g;

/** Until the server has said anything. */
export const BUILT_IN_SURFACE: HomeSurface = {
  quickRail: [
    { id: 'news', label: 'News', icon: 'news' },
    { id: 'wonder', label: 'Wonder', icon: 'spark', badge: 'HOT' },
    { id: 'code', label: 'Code', icon: 'code' },
    { id: 'create', label: 'Studio', icon: 'palette' },
    { id: 'market', label: 'Apps', icon: 'store', badge: 'NEW' },
    { id: 'notes', label: 'Notes', icon: 'note' },
    { id: 'opc', label: 'Venture', icon: 'chart' },
    { id: 'agent', label: 'Assistant', icon: 'robot' },
  ],
  trendingPrompts: [
    'Plan a 3-day weekend trip to Tokyo',
    'Compose a loopable lo-fi ambient track',
    'Structure a 12-slide investor pitch deck',
    'Build an expense split calculator',
    'Generate a 15-second science explainer storyboard',
  ],
};

/** Null for an answer that decides nothing. */
export function parseHomeSurface(body: unknown): HomeSurface | null {
  const payload = parseMobileEnvelope(body);
  if (!isRecord(payload)) return null;
  // Of items with the same id the first stays, and the repeats do not count towards the twelve.
  const rail = { max: MOST_ITEMS, unique: 'id' } as const;
  const quickRail = listOf(payload, ['quickRail', 'quick_rail'], readItem, rail) ?? [];
  // Prompts are looked for only under `engine`. A stored surface has them at its top level, which
  // is why its readers pass the surface as its own `engine`.
  const trendingPrompts = readPrompts(recordOf(payload, 'engine'));
  // One list with content is enough, and the other may then be empty. With both empty the result
  // is null, not a surface that would blank out the one at hand.
  return quickRail.length + trendingPrompts.length > 0 ? { quickRail, trendingPrompts } : null;
}

function readPrompts(engine: unknown): string[] {
  const keys = ['trendingPrompts', 'trending_prompts'];
  return listOf(engine, keys, (prompt) => asText(prompt), { max: MOST_PROMPTS }) ?? [];
}

function readItem(row: unknown): QuickRailItem | null {
  const id = textOf(row, 'id', { max: 32 });
  const label = textOf(row, ['label', 'name'], { max: 24 });
  // `name` can serve as both label and icon: { id: 'a', name: 'spark' } gives the label "spark"
  // and the icon "spark". With no known icon under either key the item is dropped.
  const icon = oneOf(row, ['icon', 'name'], RAIL_ICONS);
  if (!id || !label || !icon) return null;
  // Id, label and icon are required, but a bad extra costs only itself: a badge of 13 characters
  // is left out and the item stays.
  return withoutNone({
    id,
    label: plainLabel(id, label),
    icon,
    accentColor: textOf(row, ['accentColor', 'accent_color'], { max: 32 }),
    badge: textOf(row, 'badge', { max: 12 }),
  });
}

/** The platform's words for what everybody calls an app. */
function plainLabel(id: string, text: string): string {
  // Only labels made of word characters, blanks and hyphens get the English wording, so "My
  // MiniApp" becomes "My Apps". Any other character leads to the Chinese replacement, where 我的微应用
  // becomes 我的应用中心.
  const label = /^[\w\s-]+$/.test(text)
    ? text.replace(APP_WORDS, 'Apps')
    : text.replace(CHINESE_APP_WORDS, '应用中心');
  // Only the market entry is renamed as a whole: "App Market" contains none of the words replaced
  // above, and becomes "Apps" below.
  if (id !== 'market') return label;
  if (label === '微应用' || label === '应用市场') return '应用中心';
  return /^(?:app market|microapp)$/i.test(label) ? 'Apps' : label;
}
