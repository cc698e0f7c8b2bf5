/*
 * Joins hidden pieces, blocked creators and withdrawn contents into one set of ids that React
 * views can follow. The combined set is null until both the hides and the blocks are known, and
 * `withoutHidden` then shows nothing.
 */
import { withdrawnContents } from '@/kernel/creation/publish/withdrawn-contents';
import { joinSources } from '@/kernel/signals/joined-source';
import { useValue } from '@/kernel/signals/use-value';
import { blockedCreators, idsOf } from './blocked-creators';
import { type HiddenMap, hiddenItems } from './hidden-items';
import type { HiddenIds } from './without-hidden';

const unwanted = joinSources(
  hiddenItems,
  blockedCreators,
  (hides, blocks): HiddenIds => hides && blocks && idsOf([...hides, ...blocks]),
);

/** What no list shows to this user, for `withoutHidden`. */
const hiddenIds = joinSources(
  unwanted,
  withdrawnContents,
  (ids, gone): HiddenIds => (ids && gone.size > 0 ? new Set([...ids, ...gone]) : ids),
);

export function useHiddenDiscoverIds(): HiddenIds {
  return useValue(hiddenIds);
}

/** The hidden pieces alone. @public */
export function useDiscoverHideMap(): HiddenMap {
  // Hides that aren't known yet count as none here, so the map can't tell waiting from empty.
  const hides = useValue(hiddenItems) ?? [];
  return Object.fromEntries(hides.map(({ id }) => [id, true]));
}

/** For lists of people. @public */
export function useBlockedCreatorIds(): ReadonlySet<string> {
  return idsOf(useValue(blockedCreators) ?? []);
}
