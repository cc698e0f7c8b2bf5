import { useState } from 'react';
import { writeSession } from '@/kernel/session/session-store';
import type { KernelActions } from '@/kernel/signals/kernel-contexts';
import { track } from '@/kernel/telemetry/track';
import { applyPrefs, showPref } from './apply-prefs';
import { DEFAULT_PREFS } from './boot-prefs';
import { clearAllLocalSettings } from './clear-settings';
import { keepPref } from './pref-receipts';
import type { PrefSlots } from './pref-state';
import { savePref } from './pref-storage';
import { PREFS, type PrefSlot, type PrefValues } from './pref-table';
import { noteAllTouched, noteTouched, prefWriteTick } from './write-tick';

/** The record lives as long as the providers, so whoever holds only actions is never redrawn by a preference. */
export function useKernelActions(slots: PrefSlots): KernelActions {
  const [actions] = useState(() => createKernelActions(slots));
  return actions;
}

function createKernelActions(slots: PrefSlots): KernelActions {
  /** Makes the action for one preference. A value that is no valid choice changes nothing. */
  const choose =
    <Slot extends PrefSlot>(slot: Slot) =>
    (wish: PrefValues[Slot]) => {
      const { read, event } = PREFS[slot];
      const choice = read(wish);
      if (choice === null) return;
      // Noted before the choice shows, so that a read which is still under way doesn't undo it.
      noteTouched(slot);
      showPref(slot, choice, slots);
      keepPref(savePref(slot, choice));
      const [name, property] = event;
      track(name, { [property]: Array.isArray(choice) ? choice.join(',') : choice });
    };

  return {
    setLocale: choose('locale'),
    setRegion: choose('region'),
    setCurrency: choose('currency'),
    setAppearanceMode: choose('appearance'),
    setThemeColor: choose('themeColor'),
    setSession: writeSession,
    setTabBarStyle: choose('tabBarStyle'),
    setTabOrbGlyph: choose('tabOrbGlyph'),
    setTabOrder: choose('tabOrder'),
    setHapticEnabled: choose('haptic'),
    setFabVisible: choose('fab'),
    setAppChannel: choose('channel'),
    async resetAllSettings() {
      noteAllTouched();
      const since = prefWriteTick();
      const kept = await clearAllLocalSettings();
      applyPrefs({ prefs: DEFAULT_PREFS, since }, slots);
      track('settings_reset_all', { kept });
      return kept;
    },
  };
}
