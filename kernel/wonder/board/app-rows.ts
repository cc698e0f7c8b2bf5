/*
 * Makes the board's app rows from two sources: the server's recommendations, or a fixed choice of
 * the app's own games. Recommendations come from the cache at once or from a load, and both pass
 * through the same mapping, which drops items without an id or title. Both sources give the same
 * row type, so a view can draw either.
 */
import {
  pageOfItem,
  type RecommendationItem,
} from '@/kernel/bff/recommendations/recommendation-item';
import {
  getCachedSectionRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { listOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { cyan, mint, rose, sky, teal, violet } from '@/kernel/ui/theme/palette';
import type { WonderLabId } from '@/kernel/wonder/lab/lab-ids';
import type { WonderLabItem } from '@/kernel/wonder/lab/lab-items';

export interface BoardAppRow {
  id: string;
  title: string;
  summary: string;
  icon: AppIconName;
  accent: string;
  category?: string;
  /** How popular it is, in the server's words. */
  heat?: string;
  /** Of a micro-app; without one a small game opens. */
  appId?: string;
  cdnUrl?: string;
}

const SECTION = 'wonder_board';
/**
 * Sent as the limit of the request. Rows are not cut to it here.
 */
const MOST = 10;

/**
 * Given out by place in the list, starting over at the end: place 7 gives 7 % 6 = 1, so cyan and
 * "grid". Both lists have six entries, so a color keeps its icon.
 */
const ACCENTS = [violet, cyan, mint, sky, teal, rose];
const ICONS: readonly AppIconName[] = ['spark', 'grid', 'robot', 'play', 'note', 'sliders'];

/** Games worth a place on the board. */
const BOARD_LABS: readonly WonderLabId[] = [
  'cat-battle',
  'pixel-dungeon',
  'cyber_lots',
  'dream-parser',
  'food-scan',
  'wooden-fish',
  'zen_breath',
  'cyber-tarot',
];

/** The recommended apps, for `useLiveRows`. */
export const BOARD_APPS = {
  // With nothing cached this gives an empty list, not null.
  atHand: () => readRows(getCachedSectionRecommendations(SECTION)),
  load: async (forceRefresh: boolean) =>
    readRows(await getSectionRecommendations(SECTION, { limit: MOST, forceRefresh })),
};

/** The app's own, for when nothing is recommended. */
export function getBoardAppRows(
  items: readonly WonderLabItem[],
  categoryOf: (id: string) => string,
): BoardAppRow[] {
  // The order is that of `BOARD_LABS`, not of `items`, and an id without an item is left out.
  return BOARD_LABS.flatMap((id) => {
    const item = items.find((other) => other.id === id);
    if (!item) return [];
    const { title, body, icon, accent } = item;
    // No `appId` is set, which is what makes a press open the game.
    return [{ id, title, summary: body, icon, accent, category: categoryOf(id) }];
  });
}

function readRows(items: readonly RecommendationItem[] | null): BoardAppRow[] {
  // Ids are kept unique because the board uses them as keys of its rows.
  return listOf(items ?? [], [], mapRecommendationToBoardRow, { unique: 'id' }) ?? [];
}

/** Null for what can't be shown. */
function mapRecommendationToBoardRow(item: unknown, at: number): BoardAppRow | null {
  const id = textOf(item, 'id');
  const title = textOf(item, 'title');
  // An empty text counts as missing here too.
  if (!id || !title) return null;
  return withoutNone({
    id,
    title,
    summary: textOf(item, ['detail', 'subtitle']) ?? title,
    icon: ICONS[at % ICONS.length] ?? 'spark',
    accent: ACCENTS[at % ACCENTS.length] ?? violet,
    category: textOf(item, 'tag'),
    heat: textOf(item, 'hot'),
    appId: textOf(item, 'appId'),
    cdnUrl: pageOfItem(item),
  });
}
