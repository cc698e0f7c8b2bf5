/*
 * Turns a list of wanted actions into at most five slots for the arc menu to draw. A default list
 * stands in for a missing one, Discover is added if absent, actions that are switched off are
 * dropped, and the rest are dealt out to fixed positions from left to right. Icon, fill and text
 * come from one table, with the text read from the copy given.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { readModuleRemote } from '@/kernel/modules/module-remote';
import { isModuleOnNow } from '@/kernel/modules/module-rule';
import { type ArcAction, getRemoteArcOrder } from '@/kernel/nav/arc-order';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

export type ArcPosition = 'left2' | 'left1' | 'center' | 'right1' | 'right2';

export interface ArcSlot {
  action: ArcAction;
  icon: AppIconName;
  fill: string;
  pos: ArcPosition;
  /** The one in the middle, which stands out. */
  peak: boolean;
  label: string;
}

interface ArcMeta {
  icon: AppIconName;
  fill: string;
  /**
   * A function, so the table holds no language and the text follows the copy of each call.
   */
  label: (copy: CopyTree) => string;
  ifEmpty: string;
}

const PROD_DEFAULT_ARC: readonly ArcAction[] = ['profile', 'vip', 'explore', 'works', 'settings'];
const DEV_DEFAULT_ARC = PROD_DEFAULT_ARC;

/**
 * The index here is also the index among the offered actions: the third one offered is the peak,
 * and a sixth has no place.
 */
const POSITIONS: readonly ArcPosition[] = ['left2', 'left1', 'center', 'right1', 'right2'];

const ARC_METAS: Record<ArcAction, ArcMeta> = {
  profile: {
    icon: 'person',
    fill: '#F472B6',
    label: ({ shell }) => shell.tabMine,
    ifEmpty: 'Profile',
  },
  vip: { icon: 'star', fill: '#F59E0B', label: ({ shell }) => shell.arcVip, ifEmpty: 'VIP' },
  favorites: {
    icon: 'bookmark',
    fill: '#EC4899',
    label: ({ shell }) => shell.arcFavorites,
    ifEmpty: 'Saved',
  },
  works: { icon: 'doc', fill: '#A855F7', label: ({ shell }) => shell.arcWorks, ifEmpty: 'Works' },
  settings: {
    icon: 'sliders',
    fill: '#64748B',
    label: ({ shell }) => shell.arcSettings,
    ifEmpty: 'Settings',
  },
  search: {
    icon: 'search',
    fill: '#38BDF8',
    label: ({ shell }) => shell.tabSearch,
    ifEmpty: 'Search',
  },
  create: {
    icon: 'wand',
    fill: '#A855F7',
    label: ({ shell }) => shell.tabCreate,
    ifEmpty: 'Create',
  },
  wonder: {
    icon: 'bulb',
    fill: '#818CF8',
    label: ({ shell }) => shell.tabWonder,
    ifEmpty: 'Wonder',
  },
  today: { icon: 'clock', fill: '#10B981', label: ({ shell }) => shell.arcToday, ifEmpty: 'Today' },
  assistant: {
    icon: 'robot',
    fill: '#06B6D4',
    label: ({ shell }) => shell.arcAssist,
    ifEmpty: 'Assistant',
  },
  explore: {
    icon: 'explore',
    fill: '#EC4899',
    label: ({ shell }) => shell.tabDiscover,
    ifEmpty: 'Discover',
  },
  apps: { icon: 'grid', fill: '#10B981', label: ({ shell }) => shell.arcApps, ifEmpty: 'Apps' },
};

/**
 * The shortcuts of the menu, without those that the server has switched off. An order without Discover gets it in third
 * place.
 */
export function resolveArcSlots(
  copy: CopyTree,
  isProd: boolean,
  wanted: readonly ArcAction[] | null = getRemoteArcOrder(),
  switches = readModuleRemote(),
): ArcSlot[] {
  const order = wanted ?? (isProd ? PROD_DEFAULT_ARC : DEV_DEFAULT_ARC);
  // What counts is whether Discover is in the list, not where: one in sixth place isn't moved up,
  // and may fall outside the five positions. A list of one, such as `works`, becomes `works`,
  // `explore`.
  const wishes = order.includes('explore')
    ? order
    : [...order.slice(0, 2), 'explore' as const, ...order.slice(2)];
  // Filtered after Discover is added, so that it can be switched off too, and before the positions
  // are dealt out, so that no gap is left.
  const offered = wishes.filter((action) => isModuleOnNow(`arc.${action}`, switches));
  return POSITIONS.flatMap((pos, at) => {
    const action = offered[at];
    // With fewer than five actions the positions on the right stay empty; with fewer than three
    // there is no peak.
    if (!action) return [];
    // An action without an entry would borrow the look and text of search, but still be reported
    // under its own name.
    const { icon, fill, label, ifEmpty } = ARC_METAS[action] ?? ARC_METAS.search;
    // `||` and not `??`, because an empty text has to give way as well.
    return [{ action, icon, fill, pos, peak: pos === 'center', label: label(copy) || ifEmpty }];
  });
}
