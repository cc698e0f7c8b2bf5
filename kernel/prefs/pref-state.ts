import { useLayoutEffect, useState } from 'react';
import { getAppChannel } from '@/kernel/env/app-channel';
import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { DEFAULT_TAB_BAR_STYLE } from '@/kernel/nav/tab-bar-style';
import { DEFAULT_TAB_ORB_GLYPH } from '@/kernel/nav/tab-orb-glyph';
import { DEFAULT_TAB_ORDER } from '@/kernel/nav/tab-order';
import type { Session } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import type {
  LocaleChoice,
  LocaleSlice,
  RegionSlice,
  ShellSlice,
  ThemeSlice,
} from '@/kernel/signals/kernel-contexts';
import type {
  AppChannel,
  AppearanceMode,
  TabBarStyle,
  TabId,
  TabOrbGlyph,
  ThemeColorId,
} from '@/kernel/signals/pref-types';
import { DEFAULT_APPEARANCE_MODE, DEFAULT_THEME_COLOR } from '@/kernel/ui/theme/theme-accents';
import { DEFAULT_CURRENCY, isLocaleChoice } from './pref-values';
import { DEFAULT_REGION } from './regions';
import { noteTouched, type PrefSlot } from './write-tick';

/** Set what the screens show, and nothing else: storing is for the actions. */
export interface PrefSlots extends Record<PrefSlot, unknown> {
  locale(choice: LocaleChoice): void;
  region(region: string): void;
  currency(currency: string): void;
  appearance(mode: AppearanceMode): void;
  themeColor(color: ThemeColorId): void;
  tabBarStyle(style: TabBarStyle): void;
  tabOrbGlyph(glyph: TabOrbGlyph): void;
  tabOrder(next: TabId[] | ((current: TabId[]) => TabId[])): void;
  haptic(enabled: boolean): void;
  fab(visible: boolean): void;
  channel(channel: AppChannel): void;
}

export interface KernelPrefState extends LocaleSlice, RegionSlice, ShellSlice, ThemeSlice {
  session: Session;
  slots: PrefSlots;
  applySession(session: Session): void;
}

let globalLocale: PrefSlots['locale'] | null = null;

/** The live preferences, held by the kernel providers. They begin with the defaults: nothing waits for storage. */
export function useKernelPrefState(): KernelPrefState {
  const [localeChoice, setLocaleChoice] = useState<LocaleChoice>('system');
  const [region, setRegion] = useState(DEFAULT_REGION);
  const [currency, setCurrency] = useState(DEFAULT_CURRENCY);
  const [appearanceMode, setAppearanceMode] = useState(DEFAULT_APPEARANCE_MODE);
  const [themeColor, setThemeColor] = useState(DEFAULT_THEME_COLOR);
  const [tabBarStyle, setTabBarStyle] = useState(DEFAULT_TAB_BAR_STYLE);
  const [tabOrbGlyph, setTabOrbGlyph] = useState(DEFAULT_TAB_ORB_GLYPH);
  const [tabOrder, setTabOrder] = useState<TabId[]>(() => [...DEFAULT_TAB_ORDER]);
  const [hapticEnabled, setHapticEnabled] = useState(true);
  const [fabVisible, setFabVisible] = useState(true);
  const [appChannel, setAppChannel] = useState(getAppChannel);
  const [session, applySession] = useState(readSession);
  const [slots] = useState<PrefSlots>(() => ({
    locale: setLocaleChoice,
    region: setRegion,
    currency: setCurrency,
    appearance: setAppearanceMode,
    themeColor: setThemeColor,
    tabBarStyle: setTabBarStyle,
    tabOrbGlyph: setTabOrbGlyph,
    tabOrder: setTabOrder,
    haptic: setHapticEnabled,
    fab: setFabVisible,
    channel: setAppChannel,
  }));

  // Before the effects of the screens: the one that a link opened may set the language as it mounts.
  useLayoutEffect(() => {
    globalLocale = slots.locale;
    return () => {
      if (globalLocale === slots.locale) globalLocale = null;
    };
  }, [slots]);

  return {
    localeChoice,
    locale: resolveLocaleChoice(localeChoice),
    region,
    currency,
    appearanceMode,
    themeColor,
    tabBarStyle,
    tabOrbGlyph,
    tabOrder,
    hapticEnabled,
    fabVisible,
    appChannel,
    session,
    slots,
    applySession,
  };
}

/** For links, which stand outside the screens and store the choice themselves. Anything but a choice is ignored. */
export function dispatchGlobalLocale(choice: string): void {
  if (!globalLocale || !isLocaleChoice(choice)) return;
  noteTouched('locale');
  globalLocale(choice);
}
