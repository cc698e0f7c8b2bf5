import { joinSources } from '@/kernel/signals/joined-source';
import { useValue } from '@/kernel/signals/use-value';
import { blockedCreators, idsOf } from './blocked-creators';
import { type HiddenMap, hiddenItems } from './hidden-items';
import type { HiddenIds } from './without-hidden';

/** What no list shows to this user, for `withoutHidden`. */
const hiddenIds = joinSources(
  hiddenItems,
  blockedCreators,
  (hides, blocks): HiddenIds => hides && blocks && idsOf([...hides, ...blocks]),
);

export function useHiddenDiscoverIds(): HiddenIds {
  return useValue(hiddenIds);
}

/** The hidden pieces alone. */
export function useDiscoverHideMap(): HiddenMap {
  const hides = useValue(hiddenItems) ?? [];
  return Object.fromEntries(hides.map(({ id }) => [id, true]));
}

export function useBlockedCreatorIds(): ReadonlySet<string> {
  return idsOf(useValue(blockedCreators) ?? []);
}
