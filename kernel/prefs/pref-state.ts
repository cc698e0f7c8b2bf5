import { useLayoutEffect, useState } from 'react';
import { getAppChannel } from '@/kernel/env/app-channel';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { loadLanguage, readLanguage } from '@/kernel/i18n/language-files';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsNow } from '@/kernel/i18n/texts';
import { DEFAULT_TAB_BAR_STYLE } from '@/kernel/nav/tab-bar-style';
import { DEFAULT_TAB_ORB_GLYPH } from '@/kernel/nav/tab-orb-glyph';
import { type Session, sameSession } from '@/kernel/session/session-record';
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
import { showToast } from '@/kernel/ui/toast/show-toast';
import { bootPrefsAtHand, DEFAULT_PREFS } from './boot-prefs';
import { isLocaleChoice } from './pref-values';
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

/**
 * The live preferences, held by the kernel providers. Nothing waits for storage: what has not been read by the first
 * frame begins with its default.
 */
export function useKernelPrefState(): KernelPrefState {
  const [start] = useState(() => bootPrefsAtHand() ?? DEFAULT_PREFS);
  const [localeChoice, setLocaleChoice] = useState<LocaleChoice>(start.locale ?? 'system');
  const [locale, setLocale] = useState(() => resolveLocaleChoice(start.locale));
  const [region, setRegion] = useState(start.region);
  const [currency, setCurrency] = useState(start.currency);
  const [appearanceMode, setAppearanceMode] = useState(start.appearanceMode);
  const [themeColor, setThemeColor] = useState(start.themeColor);
  const [tabBarStyle, setTabBarStyle] = useState(start.tabBarStyle ?? DEFAULT_TAB_BAR_STYLE);
  const [tabOrbGlyph, setTabOrbGlyph] = useState(start.tabOrbGlyph ?? DEFAULT_TAB_ORB_GLYPH);
  const [tabOrder, setTabOrder] = useState(start.tabOrder);
  const [hapticEnabled, setHapticEnabled] = useState(start.hapticEnabled);
  const [fabVisible, setFabVisible] = useState(start.fabVisible);
  const [appChannel, setAppChannel] = useState(getAppChannel);
  const [session, setSession] = useState(readSession);
  // Each reading of it is a new record, which alone is no reason to draw everything anew.
  const [applySession] = useState(() => (next: Session) => {
    setSession((held) => (sameSession(held, next) ? held : next));
  });
  const [slots] = useState<PrefSlots>(() => ({
    locale: localeSlot(setLocaleChoice, setLocale),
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
    locale,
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

/**
 * The choice shows at once. Where the texts of a language must be fetched first, the screens keep theirs until they are
 * there: without a connection that may be the next start.
 */
function localeSlot(
  choose: (choice: LocaleChoice) => void,
  show: (locale: LocaleCode) => void,
): PrefSlots['locale'] {
  let wanted: LocaleChoice;
  return (choice) => {
    wanted = choice;
    choose(choice);
    const locale = resolveLocaleChoice(choice);
    const change = () => {
      // Before the screens are drawn anew, for a toast that tells of the change.
      setActiveLocale(locale);
      show(locale);
    };
    const arrive = () => {
      if (choice !== wanted) return;
      if (locale !== 'en' && !readLanguage(locale)) {
        showToast(textsNow().common.unreachedTitle, { type: 'error' });
      } else change();
    };
    const loading = loadLanguage(locale);
    if (loading) void loading.then(arrive);
    else change();
  };
}

/** For links, which stand outside the screens and store the choice themselves. Anything but a choice is ignored. */
export function dispatchGlobalLocale(choice: string): void {
  if (!globalLocale || !isLocaleChoice(choice)) return;
  noteTouched('locale');
  globalLocale(choice);
}
