import { isTabBarStyle } from '@/kernel/nav/tab-bar-style';
import { isTabOrbGlyph } from '@/kernel/nav/tab-orb-glyph';
import { DEFAULT_TAB_ORDER, normaliseTabOrder } from '@/kernel/nav/tab-order';
import { loadTabBarStyle, loadTabOrbGlyph, loadTabOrder } from '@/kernel/nav/tab-prefs';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import type { LocaleChoice } from '@/kernel/signals/kernel-contexts';
import type {
  AppChannel,
  AppearanceMode,
  TabBarStyle,
  TabId,
  TabOrbGlyph,
  ThemeColorId,
} from '@/kernel/signals/pref-types';
import { createOnce } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { getKv, readKv, setKv } from '@/kernel/storage/kv-store';
import {
  DEFAULT_APPEARANCE_MODE,
  DEFAULT_THEME_COLOR,
  parseThemeColor,
} from '@/kernel/ui/theme/theme-accents';
import { BOOT_PREFS_BUNDLE_KEY, LOCAL_SETTING_KEYS } from './pref-keys';
import {
  bootBundleDrops,
  loadAppChannel,
  loadAppearanceMode,
  loadCurrency,
  loadFabVisible,
  loadHapticEnabled,
  loadLocaleChoice,
  loadRegion,
  loadThemeColor,
} from './pref-storage';
import {
  appearanceFrom,
  channelFrom,
  currencyFrom,
  DEFAULT_CURRENCY,
  localeChoiceFrom,
  switchFrom,
} from './pref-values';
import { DEFAULT_REGION, resolveRegion } from './regions';
import { prefWriteTick } from './write-tick';

/** Null stands for what was never chosen. */
export interface BootPrefs {
  locale: LocaleChoice | null;
  region: string;
  currency: string;
  appearanceMode: AppearanceMode;
  themeColor: ThemeColorId;
  tabBarStyle: TabBarStyle | null;
  tabOrbGlyph: TabOrbGlyph | null;
  tabOrder: TabId[];
  hapticEnabled: boolean;
  fabVisible: boolean;
  appChannel: AppChannel | null;
}

export const DEFAULT_PREFS: Readonly<BootPrefs> = {
  locale: null,
  region: DEFAULT_REGION,
  currency: DEFAULT_CURRENCY,
  appearanceMode: DEFAULT_APPEARANCE_MODE,
  themeColor: DEFAULT_THEME_COLOR,
  tabBarStyle: null,
  tabOrbGlyph: null,
  tabOrder: [...DEFAULT_TAB_ORDER],
  hapticEnabled: true,
  fabVisible: true,
  appChannel: null,
};

export interface PrefRead {
  prefs: BootPrefs;
  /** The write tick from before the read. */
  since: number;
}

export async function readPrefs(): Promise<PrefRead> {
  const since = prefWriteTick();
  return { since, prefs: await loadBootPrefs() };
}

/** After a change by another writer, who may have more to write: nothing is bundled of what is half done. */
export async function followPrefs(): Promise<PrefRead> {
  const since = prefWriteTick();
  return { since, prefs: await gatherPrefs(false) };
}

let firstRead: PrefRead | null = null;

/** The read that the app starts with; every caller gets the same one. */
export const firstBootPrefs = createOnce(async (): Promise<PrefRead> => {
  firstRead = await readPrefs();
  return firstRead;
});

/** What the start has read, where it is there by now and no choice has been made since. */
export function bootPrefsAtHand(): BootPrefs | null {
  return firstRead && firstRead.since === prefWriteTick() ? firstRead.prefs : null;
}

/** One value instead of eleven, where the last start has left it. Never fails. */
export async function loadBootPrefs(): Promise<BootPrefs> {
  return parseBundle(await getKv(BOOT_PREFS_BUNDLE_KEY)) ?? gatherPrefs();
}

export async function saveBootPrefsBundle(prefs: BootPrefs): Promise<void> {
  await setKv(BOOT_PREFS_BUNDLE_KEY, JSON.stringify(prefs));
}

/** Hears when stored preferences changed without their actions: after a reset. */
export function subscribePrefsCrossTab(listener: () => void): () => void {
  return subscribeKvChange(LOCAL_SETTING_KEYS, () => listener());
}

async function gatherPrefs(bundles = true): Promise<BootPrefs> {
  const since = bootBundleDrops();
  const [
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
  ] = await Promise.all([
    loadLocaleChoice(),
    loadRegion(),
    loadCurrency(),
    loadAppearanceMode(),
    loadThemeColor(),
    loadTabBarStyle(),
    loadTabOrbGlyph(),
    loadTabOrder(),
    loadHapticEnabled(),
    loadFabVisible(),
    loadAppChannel(),
  ]);
  const prefs: BootPrefs = {
    locale,
    region,
    currency,
    appearanceMode,
    themeColor,
    tabBarStyle,
    tabOrbGlyph,
    tabOrder: tabOrder ?? [...DEFAULT_TAB_ORDER],
    hapticEnabled,
    fabVisible,
    appChannel,
  };
  if (bundles) void bundle(prefs, since);
  return prefs;
}

async function bundle(prefs: BootPrefs, since: number): Promise<void> {
  const reads = await Promise.all(LOCAL_SETTING_KEYS.map(readKv));
  // Defaults that only stand for a failed read would win over the user's own choices at every later start.
  if (reads.some(({ failed }) => failed)) return;
  // These reads went well; one of the first ones may not have.
  if (JSON.stringify(await gatherPrefs(false)) !== JSON.stringify(prefs)) return;
  // A choice made meanwhile has already dropped the bundle; this one would bring the old value back.
  if (bootBundleDrops() === since) await saveBootPrefsBundle(prefs);
}

/** An older version may have left the bundle: each member passes the check of its own key. */
function parseBundle(text: string | null): BootPrefs | null {
  const stored = parseJson(text);
  if (!isRecord(stored) || !stored.appearanceMode) return null;
  const { tabBarStyle, tabOrbGlyph, tabOrder } = stored;
  return {
    locale: localeChoiceFrom(stored.locale),
    region: resolveRegion(stored.region),
    currency: currencyFrom(stored.currency),
    appearanceMode: appearanceFrom(stored.appearanceMode),
    themeColor: parseThemeColor(stored.themeColor),
    tabBarStyle: isTabBarStyle(tabBarStyle) ? tabBarStyle : null,
    tabOrbGlyph: isTabOrbGlyph(tabOrbGlyph) ? tabOrbGlyph : null,
    tabOrder: normaliseTabOrder(Array.isArray(tabOrder) ? tabOrder : DEFAULT_TAB_ORDER),
    hapticEnabled: switchFrom(stored.hapticEnabled),
    fabVisible: switchFrom(stored.fabVisible),
    appChannel: channelFrom(stored.appChannel),
  };
}
