/*
 * Connects the arc menu's store to what its shortcuts do. The hook binds one listener when the
 * component mounts; a chosen action is looked up in a table and either opens a surface or switches
 * tabs through the go it was given.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ArcAction } from '@/kernel/nav/arc-order';
import type { TabId } from '@/kernel/signals/pref-types';
import {
  openFavorites,
  openProfile,
  openSettings,
  openVip,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { openTodayHome, openTodayRoom } from '@/kernel/surfaces/links/today-links';
import { openAssistant, openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { bindArcAction } from './arc/arc-menu-store';

/** Carries out the shortcuts of the arc menu. Each closes the menu on its way: it takes or clears the stage. */
export function useArcActions(go: (name: TabId) => void): void {
  const perform = useEffectEvent((action: ArcAction) => {
    // The Record type demands an entry for every ArcAction, so a new action without an effect
    // fails to compile.
    const effects: Record<ArcAction, () => void> = {
      profile: () => openProfile(),
      vip: () => openVip(),
      favorites: () => openFavorites(),
      works: () => openTodayRoom('creations'),
      settings: () => openSettings(),
      search: () => openSearch(),
      create: () => go('create'),
      wonder: () => go('wonder'),
      today: openTodayHome,
      assistant: () => openAssistant(),
      explore: () => go('explore'),
      apps: openAppMarket,
    };
    effects[action]();
  });

  // Binds once and returns what bindArcAction gives back as the clean-up. The empty list is enough
  // because perform is an effect event: it sees the go of the latest render without binding again.
  useEffect(() => bindArcAction((action) => perform(action)), []);
}
