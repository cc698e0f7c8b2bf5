import { useState } from 'react';
import { setChannelOverride } from '@/kernel/env/app-channel';
import { notifyModules } from '@/kernel/modules/module-remote';
import { isTabBarStyle } from '@/kernel/nav/tab-bar-style';
import { isTabOrbGlyph } from '@/kernel/nav/tab-orb-glyph';
import { normaliseTabOrder } from '@/kernel/nav/tab-order';
import { saveTabBarStyle, saveTabOrbGlyph, saveTabOrder } from '@/kernel/nav/tab-prefs';
import { setHapticActive } from '@/kernel/platform/haptics';
import { writeSession } from '@/kernel/session/session-store';
import type { KernelActions } from '@/kernel/signals/kernel-contexts';
import { track } from '@/kernel/telemetry/track';
import { isThemeColorId } from '@/kernel/ui/theme/theme-accents';
import { applyPrefs } from './apply-prefs';
import { DEFAULT_PREFS } from './boot-prefs';
import { clearAllLocalSettings } from './clear-settings';
import { keepPref } from './pref-receipts';
import type { PrefSlots } from './pref-state';
import {
  dropBootBundle,
  saveAppChannel,
  saveAppearanceMode,
  saveCurrency,
  saveFabVisible,
  saveHapticEnabled,
  saveLocaleChoice,
  saveRegion,
  saveThemeColor,
} from './pref-storage';
import { noteAllTouched, noteTouched, prefWriteTick } from './write-tick';

/** The record lives as long as the providers, so whoever holds only actions is never redrawn by a preference. */
export function useKernelActions(slots: PrefSlots): KernelActions {
  const [actions] = useState(() => createKernelActions(slots));
  return actions;
}

/** Each choice is noted before it shows: a read that is still under way must not undo it. */
export function createKernelActions(slots: PrefSlots): KernelActions {
  return {
    setLocale(choice) {
      noteTouched('locale');
      slots.locale(choice);
      keepPref(saveLocaleChoice(choice));
      track('locale_set', { locale: choice });
    },
    setRegion(region) {
      noteTouched('region');
      slots.region(region);
      keepPref(saveRegion(region));
      track('region_set', { region });
    },
    setCurrency(currency) {
      noteTouched('currency');
      slots.currency(currency);
      keepPref(saveCurrency(currency));
      track('currency_set', { currency });
    },
    setAppearanceMode(mode) {
      noteTouched('appearance');
      slots.appearance(mode);
      keepPref(saveAppearanceMode(mode));
      track('appearance_mode_set', { mode });
    },
    setThemeColor(color) {
      if (!isThemeColorId(color)) return;
      noteTouched('themeColor');
      slots.themeColor(color);
      keepPref(saveThemeColor(color));
      track('theme_color_set', { color });
    },
    setSession: writeSession,
    setTabBarStyle(style) {
      if (!isTabBarStyle(style)) return;
      noteTouched('tabBarStyle');
      slots.tabBarStyle(style);
      keepPref(saveTabBarStyle(style));
      dropBootBundle();
      track('tab_style_set', { style });
    },
    setTabOrbGlyph(glyph) {
      if (!isTabOrbGlyph(glyph)) return;
      noteTouched('tabOrbGlyph');
      slots.tabOrbGlyph(glyph);
      keepPref(saveTabOrbGlyph(glyph));
      dropBootBundle();
      track('orb_glyph_set', { glyph });
    },
    setTabOrder(list) {
      const order = normaliseTabOrder(list);
      noteTouched('tabOrder');
      slots.tabOrder(order);
      keepPref(saveTabOrder(order));
      dropBootBundle();
      track('tab_order_set', { order: order.join(',') });
    },
    setHapticEnabled(enabled) {
      noteTouched('haptic');
      slots.haptic(enabled);
      setHapticActive(enabled);
      keepPref(saveHapticEnabled(enabled));
      track('haptic_enabled_set', { enabled });
    },
    setFabVisible(visible) {
      noteTouched('fab');
      slots.fab(visible);
      keepPref(saveFabVisible(visible));
      track('fab_visible_set', { visible });
    },
    setAppChannel(channel) {
      noteTouched('channel');
      slots.channel(channel);
      setChannelOverride(channel);
      keepPref(saveAppChannel(channel));
      notifyModules();
      track('app_channel_set', { channel });
    },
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
