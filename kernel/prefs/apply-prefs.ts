import { getAppChannel, setChannelOverride } from '@/kernel/env/app-channel';
import { notifyModules } from '@/kernel/modules/module-remote';
import { DEFAULT_TAB_BAR_STYLE } from '@/kernel/nav/tab-bar-style';
import { DEFAULT_TAB_ORB_GLYPH } from '@/kernel/nav/tab-orb-glyph';
import { normaliseTabOrder } from '@/kernel/nav/tab-order';
import { setHapticActive } from '@/kernel/platform/haptics';
import type { BootPrefs, PrefRead } from './boot-prefs';
import type { PrefSlots } from './pref-state';
import { PREF_SLOTS, type PrefSlot, touchedSince } from './write-tick';

const APPLY: Record<PrefSlot, (prefs: BootPrefs, slots: PrefSlots) => void> = {
  locale: (prefs, slots) => slots.locale(prefs.locale ?? 'system'),
  region: (prefs, slots) => slots.region(prefs.region),
  currency: (prefs, slots) => slots.currency(prefs.currency),
  appearance: (prefs, slots) => slots.appearance(prefs.appearanceMode),
  themeColor: (prefs, slots) => slots.themeColor(prefs.themeColor),
  tabBarStyle: (prefs, slots) => slots.tabBarStyle(prefs.tabBarStyle ?? DEFAULT_TAB_BAR_STYLE),
  tabOrbGlyph: (prefs, slots) => slots.tabOrbGlyph(prefs.tabOrbGlyph ?? DEFAULT_TAB_ORB_GLYPH),
  tabOrder({ tabOrder }, slots) {
    const next = normaliseTabOrder(tabOrder);
    // The same order must stay the same list, or every start redraws the tab bar.
    slots.tabOrder((current) => (current.join() === next.join() ? current : next));
  },
  haptic({ hapticEnabled }, slots) {
    slots.haptic(hapticEnabled);
    setHapticActive(hapticEnabled);
  },
  fab: (prefs, slots) => slots.fab(prefs.fabVisible),
  channel({ appChannel }, slots) {
    setChannelOverride(appChannel);
    slots.channel(getAppChannel());
    notifyModules();
  },
};

/** Brings stored preferences to the screens, but for those that the user has changed since they were read. */
export function applyPrefs({ prefs, since }: PrefRead, slots: PrefSlots): void {
  for (const slot of PREF_SLOTS) {
    if (!touchedSince(slot, since)) APPLY[slot](prefs, slots);
  }
}
