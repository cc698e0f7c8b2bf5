import { type RefObject, useEffect } from 'react';
import type { TabId } from '@/kernel/signals/pref-types';

/** What a scroll view's reference offers of it. */
interface Scrollable {
  scrollTo(to: { y: number; animated: boolean }): void;
}

const actions = new Map<TabId, () => void>();

/** What a second press on the tab does. Returns the removal, which spares a later registration. */
export function bindTabScrollTop(tab: TabId, action: () => void): () => void {
  actions.set(tab, action);
  return () => {
    if (actions.get(tab) === action) actions.delete(tab);
  };
}

export function scrollTabToTop(tab: TabId): boolean {
  const action = actions.get(tab);
  action?.();
  return action !== undefined;
}

export function useTabScrollTop(tab: TabId, scrollRef: RefObject<Scrollable | null>): void {
  useEffect(
    () => bindTabScrollTop(tab, () => scrollRef.current?.scrollTo({ y: 0, animated: true })),
    [tab, scrollRef],
  );
}
